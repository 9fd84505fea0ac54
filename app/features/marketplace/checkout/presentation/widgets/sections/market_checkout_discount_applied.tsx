import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { DiscountBottomSheetContent } from '@/app/features/marketplace/shared/presentation/widgets/merchants/discount_bottom_sheet_content'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { utilGetDynamicTexts, utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import { MarketcheckoutfareStateLoaded } from '../../cubit/marketcheckoutfare_state'
import styles from './market_checkout_discount_applied.module.css'

/** The promotions that make the order cheaper; a tap tells their terms. */
export function MarketCheckoutDiscountApplied() {
  const fareDiscounts = useCubitState(MarketcheckoutfareCubit, (state) =>
    state instanceof MarketcheckoutfareStateLoaded ? state.marketFare.discounts : undefined,
  )
  const discounts = fareDiscounts?.known ?? []
  if (discounts.length === 0) return null
  const isOne = discounts.length === 1
  const count = { keyReplace: '{discounts}', replace: `${discounts.length}` }
  const showTerms = () =>
    showZuviBottomSheet(() => <DiscountBottomSheetContent discounts={discounts} />, {
      bottomSheetSize: BottomSheetSize.dynamic,
    })
  return (
    <button className={styles.card} onClick={showTerms}>
      <span className={styles.sign}>
        <Icon icon={AppIcons.sealPercent} size={26} />
      </span>
      <span className="grow">
        <b className="two">
          {utilGetDynamicTexts(
            isOne ? 'market_checkout_discount_applied' : 'market_checkout_multiple_discount_applied',
          )}
        </b>
        <small className="one">
          {isOne
            ? discounts[0]!.shortOfferText
            : utiListReplaces([count], utilGetDynamicTexts('market_checkout_multiple_discounts'))}
        </small>
      </span>
      <Icon icon={AppIcons.arrowRight} size={18} />
    </button>
  )
}
