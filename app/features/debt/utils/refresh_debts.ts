import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { homeStands } from '@/app/utils/time/home_stands'

/** Fetches anew, behind what the screen shows, what the customer owes. */
export async function refreshDebts(): Promise<void> {
  await homeStands
  if (!preferences.isLogged) return
  const { DebtInfoCubit } = await import('../presentation/cubit/debt_info_cubit')
  await injector.get(DebtInfoCubit).getUserDebtDetailed({ inPlace: true })
}
