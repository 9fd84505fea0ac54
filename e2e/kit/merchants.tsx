import { Suspense, use, useState } from 'react'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { EnumMerchantStatus, FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/merchants/no_place_panel'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'

async function getManyMerchants() {
  await preferences.set({ latitude: 8.98, longitude: -79.52 })
  const statuses = [EnumMerchantStatus.open, EnumMerchantStatus.closed]
  const pages = statuses.map((merchantStatus) => {
    const filter = new FilterModel().copyWith({ merchantStatus })
    return injector.get(IMerchantsRepository).getMerchantsByBusinessTypeAndPage(businessTypes[1]!, filter, 1)
  })
  const merchants = (await Promise.all(pages)).flatMap(({ value }) => value?.merchants ?? [])
  return Array.from({ length: 500 }, (_, index) => merchants[index % merchants.length]!)
}

const List = ({ merchants }: { merchants: ReturnType<typeof getManyMerchants> }) => (
  <HomeMerchantCards merchants={use(merchants)} showTopMark onNextPage={() => {}} />
)

export default function Merchants() {
  const [merchants] = useState(getManyMerchants)
  return (
    <>
      <div id="merchants" style={{ height: 600 }}>
        <Suspense fallback={<HomeMerchantListLoadingState />}>
          <List merchants={merchants} />
        </Suspense>
      </div>
      <div style={{ height: 300, overflow: 'hidden' }}>
        <HomeMerchantListLoadingState />
      </div>
      <FailurePanel onRetry={() => {}} />
      <FailurePanel isLoading onRetry={() => {}} />
      <NoPlacePanel />
      <MessagePanel message="Por ahora no hay nada aquí." wayOut="Ver otros comercios" onWayOut={() => {}} />
    </>
  )
}
