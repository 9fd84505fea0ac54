import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { utilOpenWhatsappChat } from './util_open_whatsapp_chat'
import { getStringForMessageWithUserName } from './util_whatsapp_messages'

/** Lets the customer write to the support, and notes where they needed it. */
export async function openSupportChat(place: 'login' | 'lock' | 'profile'): Promise<void> {
  await utilOpenWhatsappChat(getStringForMessageWithUserName())
  new ZuviAnalytics().logWhatsapp(place)
}
