/** Settles once the phone shows what has just been drawn. Whatever that can do without should wait for it. */
export const shown = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
