/** What was asked for before the latest change of a state may be older than that, so it is asked for again. */
export async function newerThanState<T>(
  holder: { readonly state: unknown },
  ask: () => Promise<{ readonly value?: T }>,
): Promise<T | undefined> {
  for (;;) {
    const { state } = holder
    const { value } = await ask()
    if (holder.state === state) return value
  }
}
