import { useRef, type UIEvent } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { HomeCustomPullToRefresh } from '@/app/shared/presentation/widgets/lists/home_custom_pull_to_refresh'
import { VirtualList } from '@/app/shared/presentation/widgets/lists/virtual_list'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { OrderHistoryFilter } from '../../data/models/order_history_filter'
import { MarketOrderPageComeFromEnum } from '../../enums/market_order_page_come_from_enum'
import { openOrder } from '../../utils/open_order'
import { OrderHistoryCubit } from '../cubit/order_history_cubit'
import { ForCustomers } from '../widgets/for_customers'
import { OrderHistoryCard } from '../widgets/history/order_history_card'
import { showOrderHistoryFilterModal } from '../widgets/history/order_history_filter_modal'
import { OrderHistoryShimmer } from '../widgets/history/order_history_shimmer'
import { TitleOrderProgress } from '../widgets/history/title_order_progress'
import styles from './order_history_page_widget.module.css'

/** Every order that the customer has made. */
export default function OrderHistoryPageWidget() {
  return (
    <SharedInternetMessageProvider>
      <CubitProvider type={OrderHistoryCubit} start={(cubit) => cubit.getFirstOrders()}>
        <div className={styles.page} data-biz="account">
          <PageHeader title={translate('order_history_title')} showDivider />
          <main className={styles.body}>
            <OrderHistory />
          </main>
        </div>
      </CubitProvider>
    </SharedInternetMessageProvider>
  )
}

function OrderHistory() {
  const history = useCubit(OrderHistoryCubit)
  const { status, inProgress, past, filter } = useCubitState(OrderHistoryCubit)
  const loadAnew = () => void history.getFirstOrders()
  if (status === 'loading') return <OrderHistoryShimmer />
  if (inProgress.length + past.length > 0) return <OrderHistoryProgressList />
  if (status === 'loaded' && filter.equals(OrderHistoryFilter.none)) {
    return <MessagePanel message={translate('order_history_empty_text')} />
  }
  return (
    <>
      <div className={styles.top}>
        <TitleOrderProgress />
      </div>
      {status === 'failed' ? (
        <ForCustomers message={translate('order_history_guest')} onSignedIn={loadAnew}>
          <FailurePanel onRetry={loadAnew} />
        </ForCustomers>
      ) : (
        <MessagePanel
          message={translate('order_history_empty_text_error')}
          wayOut={translate('filter_button')}
          onWayOut={() => showOrderHistoryFilterModal(history)}
        />
      )}
    </>
  )
}

/** After how much scrolling the filters have come back into sight, in px. */
const slide = 80

function OrderHistoryProgressList() {
  const history = useCubit(OrderHistoryCubit)
  const filters = useRef<HTMLDivElement>(null)
  const { inProgress, past, growingPart } = useCubitState(OrderHistoryCubit)
  const rows = [
    ...(inProgress.length > 0 ? [translate('orders_progress'), ...inProgress] : []),
    ...(past.length > 0 ? [translate('previous_orders'), ...past] : []),
  ]
  const follow = ({ target }: UIEvent) => {
    const { scrollTop, scrollHeight, clientHeight } = target as Element
    const progress = scrollHeight - clientHeight > slide ? Math.min(scrollTop / slide, 1) : 0
    filters.current!.style.setProperty('--in', `${progress}`)
    filters.current!.inert = progress < 0.5
  }
  return (
    <>
      <HomeCustomPullToRefresh color="var(--biz)" onRefresh={() => void history.getFirstOrders()}>
        <VirtualList
          entries={rows}
          buildEntry={(row) =>
            typeof row === 'string' ? (
              <TitleOrderProgress title={row} hasFilters={row === rows[0]} />
            ) : (
              <OrderHistoryCard order={row} onTap={() => void openOrder(row, MarketOrderPageComeFromEnum.profile)} />
            )
          }
          entryHeight={(row) => (typeof row === 'string' ? 52 : 110)}
          onNextPage={growingPart && (() => void history.getNextOrders())}
          onScroll={follow}
        >
          <div className={styles.end}>{growingPart && <Spinner size={25} stroke={3} color="var(--biz)" />}</div>
        </VirtualList>
      </HomeCustomPullToRefresh>
      <div ref={filters} className={styles.filters} inert>
        <TitleOrderProgress title={translate('filter')} />
      </div>
    </>
  )
}
