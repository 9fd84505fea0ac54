import { translate } from '@/app/core/localization/translate'
import exclamation from '@/assets/images/exclamation-grey.png'
import pins from '@/assets/images/location-3-pin-gray.png'
import { EnumMerchantListError, getErrorText } from '../../enums/enum_merchant_list_error'
import styles from './merchant_list_error_message.module.css'

interface MerchantListErrorMessageProps {
  error: EnumMerchantListError
  /** For errors without a text of their own. */
  message: string
  buttonText?: string
  color?: string
  onTap: () => void
}

/** Tells why there are no merchants, and leads out. */
export function MerchantListErrorMessage({
  error,
  message,
  buttonText = translate('refresh'),
  color,
  onTap,
}: MerchantListErrorMessageProps) {
  const isLocationMissing = error === EnumMerchantListError.hasNoLocationSet
  return (
    <div role="alert" className={styles.message}>
      <img src={isLocationMissing ? pins : exclamation} alt="" height={isLocationMissing ? 45 : 65} />
      <p>{getErrorText(error, message)}</p>
      <button className="way_out" style={{ color }} onClick={onTap}>
        {buttonText}
      </button>
    </div>
  )
}
