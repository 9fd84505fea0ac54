import { createHash, randomInt } from 'node:crypto'

/** The id of a record, 24 hexadecimal digits as the real service gives them, always the same for the same name. */
export const idOf = (name: string) => createHash('md5').update(name).digest('hex').slice(0, 24)

export const newId = () => idOf(`${Date.now()} ${randomInt(2 ** 40)}`)
