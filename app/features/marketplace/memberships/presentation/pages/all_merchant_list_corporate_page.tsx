import { translate } from '@/app/core/localization/translate'
import MerchantListCorporatePage from '@/app/features/marketplace/merchants/presentation/pages/merchant_list_corporate_page'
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
  return <MerchantListCorporatePage corporateId={corporateId} header={header} />
}
