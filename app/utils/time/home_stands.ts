let tell = () => {}

/** Settles once home's first picture stands and the phone is at rest. Whatever can wait until then waits for it. */
export const homeStands = new Promise<void>((resolve) => (tell = resolve))

/** Long enough for the pictures in sight. A page that is opened earlier brings its own code. */
const restMs = 1500

export const tellThatHomeStands = () => void setTimeout(tell, restMs)
