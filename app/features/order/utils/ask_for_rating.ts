import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { wait } from '@/app/utils/time/wait'
import { findFieldInUse } from '@/app/utils/touch/close_keyboard'
import type { OrderModel } from '../data/models/order_model'
import { RatingCubit } from '../presentation/cubit/rating_cubit'
import { rateOrderSheet, ratingSheetName } from '../presentation/widgets/rating/rating_sheet'
import { isOrderInSight } from './open_order'
import { utilOrderWasCreatedWithYappy } from './util_order_payment'

/** Customers first take in what has come. */
const restMs = 10_700

/** Asks how a delivery was, wherever the customer is. Whoever closes the question finds it again on the order's page. */
export async function askForRating(order: OrderModel): Promise<void> {
  if (utilOrderWasCreatedWithYappy(order)) return
  const { userId } = preferences
  await wait(restMs)
  if (ZuviRouter.router.state.some(({ name }) => name === ratingSheetName)) return
  const rating = injector.get(RatingCubit)
  do {
    while (!isFree(order)) await wait(restMs)
    await rating.getDataRatingAndGetFeedback(order)
  } while (!isFree(order))
  const { step, feedback } = rating.state
  const isSameCustomer = preferences.isLogged && preferences.userId === userId
  const onClosed = () => rating.close()
  if (isSameCustomer && step === 'ready' && !feedback) rateOrderSheet(order, rating, { onClosed })
  else onClosed()
}

/** Whoever is ordering, looks at another order, is typing, or has a sheet or dialog before them, is asked later. */
function isFree({ id }: OrderModel): boolean {
  const { state, uppermost } = ZuviRouter.router
  const isOrdering = state.some(({ location = '' }) => /^\/(market_checkout|map_routes)\b/.test(location))
  const isWithAnother = ZuviRouter.actualPath().startsWith('/order/') && !isOrderInSight(id)
  return uppermost?.location !== undefined && !isOrdering && !isWithAnother && !findFieldInUse()
}
