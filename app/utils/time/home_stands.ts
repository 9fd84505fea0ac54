let tell = () => {}

/** Settles once home's first picture stands. Whatever home can do without until then waits for it. */
export const homeStands = new Promise<void>((resolve) => (tell = resolve))

export const tellThatHomeStands = () => tell()
