import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { NoticeText } from '@/app/shared/presentation/widgets/notices/notice_text'
import { showBar } from '@/app/shared/presentation/widgets/notices/show_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

interface WhatsappChatOptions {
  /** Whom to write to, if not the support. */
  whatsappNumber?: string
}

/** Opens a chat in which the message already stands. */
export async function utilOpenWhatsappChat(
  message: string,
  { whatsappNumber }: WhatsappChatOptions = {},
): Promise<void> {
  const { appSettings } = injector.get(GlobalSettingsCubit).state
  const support = appSettings?.contactInformation?.whatsappSupport ?? AppEndpoints.supportPhone
  const number = whatsappNumber ?? support
  const text = encodeURIComponent(message)
  const links = [
    `whatsapp://send?phone=${number}&text=${text}`,
    `https://api.whatsapp.com/send?phone=${number}&text=${text}`,
    `https://wa.me/${number}?text=${text}`,
  ]
  for (const link of links) {
    if (await device.links.open(link)) return
  }
  showError()
}

function showError(): void {
  const content = (
    <>
      <Icon icon={AppIcons.warning} size={30} color="var(--notice)" />
      <NoticeText title={translate('whatsapp_not_installed')} />
    </>
  )
  void showBar(() => content, {
    position: 'bottom',
    backgroundColor: 'rgb(78 75 102 / 95%)',
    margin: '30px 15px 12.5vh',
    padding: 12,
  })
}
