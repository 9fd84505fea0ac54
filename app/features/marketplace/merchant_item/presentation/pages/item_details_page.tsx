import { useState, type CSSProperties } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { utilGetNextCatalog } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { ItemDetailsPageFromEnum } from '../../enums/item_details_page_from_enum'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import { ItemDetailsCubit } from '../cubit/item_details_cubit'
import { ItemDetailsStateError, ItemDetailsStateLoaded } from '../cubit/item_details_state'
import { SelectedItemCubit, type SelectedItemState } from '../cubit/selected_item_cubit'
import { ItemDetailsAbout } from '../widgets/item_details_about'
import { ItemDetailsAppBar } from '../widgets/item_details_app_bar'
import { ItemDetailsLoadedState } from '../widgets/item_details_loaded_state'
import { ItemDetailsLoadingState } from '../widgets/item_details_loading_state'
import styles from './item_details_page.module.css'

interface ItemDetailsPageProps {
  from: ItemDetailsPageFromEnum
  /** The line of the cart that is being edited. */
  line: CartItem | undefined
}

/** The selected item: its options, how many, and into the cart. */
export default function ItemDetailsPage({ from, line }: ItemDetailsPageProps) {
  useScreenName('zuvi_page_item_details')
  // Only the arrow leads back.
  useBackGuard(() => {})
  const [selected] = useState(useCubit(SelectedItemCubit).state)
  const { merchant, color } = useMerchantOfPage(line)
  const { selectedItem: item } = selected
  const load = (details: ItemDetailsCubit) => {
    if (item && merchant) void details.getItemAttachments(item.id, merchant)
    else details.emitError()
  }
  const begin = (attachments: ItemDetailsAttachmentsCubit) => {
    attachments.item = item
    if (item) attachments.setItemMainPrice(item.isSale ? item.salePrice : item.price)
  }
  return (
    <div className={styles.page} style={{ '--biz': color } as CSSProperties}>
      <SharedInternetMessageProvider showLockBanner>
        <KeyboardDoneOption textColor="var(--biz)">
          <ItemDetailsAppBar from={from} />
          <CubitProvider type={ItemDetailsCubit} start={load}>
            <CubitProvider type={ItemDetailsAttachmentsCubit} start={begin}>
              <ItemDetailsMainBuilder
                selected={selected}
                merchant={merchant}
                color={color}
                from={from}
                line={line}
                onRetry={load}
              />
            </CubitProvider>
          </CubitProvider>
        </KeyboardDoneOption>
      </SharedInternetMessageProvider>
    </div>
  )
}

/**
 * The cart's merchant while one of its lines is edited, else the one that was selected when the page opened. A link may
 * select another one while it opens over this page.
 */
function useMerchantOfPage(line: CartItem | undefined) {
  const cart = useCubit(CartCubit)
  const { merchant: latest, merchantColor } = useCubitState(SelectedMerchantCubit)
  const [{ merchant: opened, color }] = useState(line ? cart.state : { merchant: latest, color: merchantColor })
  return { merchant: latest?.id === opened?.id ? latest : opened, color }
}

interface MainBuilderProps extends ItemDetailsPageProps {
  selected: SelectedItemState
  merchant: MerchantModel | undefined
  color: string
  onRetry: (details: ItemDetailsCubit) => void
}

function ItemDetailsMainBuilder({ selected, merchant, color, from, line, onRetry }: MainBuilderProps) {
  const { selectedItem: item, isOpen } = selected
  const isMarketLocked = useListenerLockAppMarket()
  const details = useCubit(ItemDetailsCubit)
  const state = useCubitState(ItemDetailsCubit)

  useCubitListener(ItemDetailsCubit, (state) => {
    if (!(state instanceof ItemDetailsStateLoaded) || !item) return
    const analytics = new ZuviAnalytics()
    if (from === ItemDetailsPageFromEnum.deeplink) analytics.logDeeplinkItemDetail(merchant?.name ?? '', item.name)
    else analytics.logMerchantItem(merchant?.name ?? '-', item.name)
  })
  // Sold out, or on sale at other hours only.
  const [isOutOfCatalog] = useState(
    () =>
      item?.isOpenItem === false ||
      (item?.isCatalogInSchedule === false && utilGetNextCatalog(item.catalogSchedule) !== undefined),
  )
  if (!item || !merchant || state instanceof ItemDetailsStateError) {
    return (
      <div className={styles.error}>
        {state instanceof ItemDetailsStateError && state.isMissing ? (
          <MessagePanel isFailure message={translate('item_not_found')} />
        ) : (
          <FailurePanel onRetry={() => onRetry(details)} />
        )}
      </div>
    )
  }
  return (
    <main className={styles.body}>
      <ItemDetailsAbout item={item} merchant={merchant} isOutOfCatalog={isOutOfCatalog} />
      {state instanceof ItemDetailsStateLoaded ? (
        <ItemDetailsLoadedState
          item={item}
          merchant={merchant}
          color={color}
          attachments={state.attachments}
          isOutOfCatalog={isOutOfCatalog}
          isOpen={isOpen && !isMarketLocked}
          isMarketLocked={isMarketLocked}
          fromSearch={selected.fromSearch}
          line={line}
        />
      ) : (
        <ItemDetailsLoadingState />
      )}
    </main>
  )
}
