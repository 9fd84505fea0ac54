/** "+507 6123-4567", as people write the numbers of the country; all others stay as they are. */
export const phoneText = (phone: string) => phone.replace(/^\+507(\d{4})(\d{4})$/, '+507 $1-$2')
