/** What was asked for before the latest change of a state may be older than that, so it is asked for again. */
export async function newerThanState<Answer>(
  holder: { readonly state: unknown },
  ask: () => Promise<Answer>,
): Promise<Answer> {
  for (;;) {
    const { state } = holder
    const answer = await ask()
    if (holder.state === state) return answer
  }
}
