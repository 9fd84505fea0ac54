import { Fragment } from 'react'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { textTemplate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { ContactPricesmartAction } from '../../../data/models/pricesmart_settings_model'
import styles from './pricesmart_support_message.module.css'

/** Whom to ask at the club. */
export function PricesmartSupportMessage() {
  const {
    contactPricesmartMessage = textTemplate('pricesmart_support_message'),
    contactPricesmartPhone: phone = AppEndpoints.supportPhone,
    contactPricesmartAction: action,
  } = useCubitState(GlobalSettingsCubit).pricesmartSettings?.common ?? {}
  const contact = () => {
    if (action === ContactPricesmartAction.call) void openOutside(`tel:${phone}`)
    else void utilOpenWhatsappChat('', { whatsappNumber: phone })
  }
  return (
    <p className={styles.message}>
      {contactPricesmartMessage.split('{phone}').map((part, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <button className={styles.phone} onClick={contact}>
              {phone}
            </button>
          )}
          {part}
        </Fragment>
      ))}
    </p>
  )
}
