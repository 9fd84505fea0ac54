/** The reason that customers put into their own words. */
export const others = 'Otros'
