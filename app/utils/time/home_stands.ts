import { shown } from './shown'

let tell = () => {}

/** Settles once home's first picture is on the screen. Whatever home can do without until then waits for it. */
export const homeStands = new Promise<void>((resolve) => (tell = resolve))

/** To be called when it is drawn, and still has to be shown. */
export const tellThatHomeStands = () => void shown().then(tell)
