import { translate } from '@/app/core/localization/translate'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantDetailsMerchantDeliveryTimes } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_details_merchant_delivery_times'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import styles from './cart_details_merchant_info.module.css'

/** The merchant that the order goes to. */
export function CartDetailsMerchantInfo({ merchant }: { merchant: MerchantModel }) {
  const icon = merchant.media?.icon?.url
  return (
    <section className={`card ${styles.merchant}`}>
      <span className={styles.picture}>
        {icon && <SharedOptimizedImage url={icon} width={50} height={50} circularProgressColor="var(--biz)" />}
      </span>
      <div className="grow">
        <h2 className="one">{merchant.name}</h2>
        <p>
          <MerchantDetailsMerchantDeliveryTimes
            merchant={merchant}
            prefix={translate('cart_details_delivery_time')}
            otherwise="20 - 30"
          />
        </p>
      </div>
    </section>
  )
}
