import { ZuviAnalytics } from '@/app/core/analytics/zuvi_analytics'
import { utilOpenWhatsappChat } from '@/app/utils/util_open_whatsapp_chat'
import { getStringForMessageWithUserName } from '@/app/utils/util_whatsapp_messages'

/** Lets whoever can't sign in ask the support. */
export async function openLoginSupport(): Promise<void> {
  await utilOpenWhatsappChat(getStringForMessageWithUserName())
  new ZuviAnalytics().logWhatsapp('login')
}
