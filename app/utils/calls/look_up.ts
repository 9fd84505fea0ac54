import { wait } from '@/app/utils/time/wait'

const patienceMs = 10_000

/**
 * Waits for what tells whether something has happened all the same. Whoever did it has waited for its own answer
 * already, and can touch nothing yet, so this gives nothing if it takes long, too.
 */
export function lookUp<T>(answer: Promise<T>): Promise<T | undefined> {
  return Promise.race([answer, wait(patienceMs).then(() => undefined)])
}
