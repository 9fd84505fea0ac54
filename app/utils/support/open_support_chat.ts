import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { getStringForMessageWithUserName } from './support_greeting'
import { utilOpenWhatsappChat } from './util_open_whatsapp_chat'

/** Lets the customer write to the support, and notes where they needed it. */
export async function openSupportChat(place: 'login' | 'lock' | 'profile'): Promise<void> {
  await utilOpenWhatsappChat(getStringForMessageWithUserName())
  new ZuviAnalytics().logWhatsapp(place)
}
