import { useEffect } from 'react'
import { preferences } from '@/app/core/preferences/preferences'
import { useIsCovered } from '@/app/core/routes/page'
import { UtilMarketCheckoutErrorHandler } from '@/app/features/marketplace/checkout/utils/util_market_checkout_error_handler'
import { companyLoss, type CompanyChoice } from '@/app/features/wallet/utils/paid_by_company'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'

/**
 * Tells customers that their company no longer pays, though they have chosen so: a card of theirs does from now on, which
 * may be out of sight. Who can pay is known anew with every fare.
 */
export function useCompanyLoss(choice: CompanyChoice, fare: object | undefined): void {
  const isCovered = useIsCovered()
  useEffect(() => {
    const problem = fare && !isCovered ? companyLoss(choice) : undefined
    if (!problem) return
    void preferences.set({ [choice]: false })
    void untilTold(() => UtilMarketCheckoutErrorHandler.corporateError(problem))
  }, [choice, fare, isCovered])
}
