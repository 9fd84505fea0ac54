import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { wait } from '@/app/utils/time/wait'

/** Home stands by then, and none of its own code has to wait. */
const restMs = 3000

/** Fetches anew, behind what the screen shows, what the customer owes. */
export async function refreshDebts(): Promise<void> {
  await wait(restMs)
  if (!preferences.isLogged) return
  const { DebtInfoCubit } = await import('../presentation/cubit/debt_info_cubit')
  await injector.get(DebtInfoCubit).getUserDebtDetailed()
}
