import { ZuviRouter } from '@/app/core/routes/router'

/** Of every sheet that leads through a sign-in. */
export const signInSheetName = 'sign_in'

/** There is one number and one code: beside a new sign-in, what was left half done below could not go on. */
export function closeFormerSignIn(): void {
  const { router } = ZuviRouter
  for (const entry of router.state) if (entry.name === signInSheetName) router.remove(entry)
}
