import { translate } from '@/app/core/localization/translate'
import { CorporateMerchants } from '@/app/features/marketplace/merchants/presentation/widgets/corporate_merchants'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import logo from '@/assets/images/pricesmart_logo.png'

/** The shops of the club. */
export default function AllMerchantListCorporatePage({ corporateId }: { corporateId: string }) {
  const header = (
    <>
      <PageHeader title={translate('pricesmart_merchants')} />
      <img src={logo} height={100} style={{ margin: '20px auto' }} alt="PriceSmart" />
    </>
  )
  return (
    <MerchantListScaffold color="var(--paper)" header={header}>
      <CorporateMerchants corporateId={corporateId} />
    </MerchantListScaffold>
  )
}
