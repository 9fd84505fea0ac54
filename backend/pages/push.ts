import type { Push } from '../push.ts'

// Runs in the browser beside the app and hands it what the stand-in pushes.
import.meta.hot?.on('push', ({ customer, message }: Push) => {
  const isMeant = localStorage.getItem('preferences.userId') === JSON.stringify(customer)
  if (isMeant && Notification.permission === 'granted') window.device.pushMessages.receive(message)
})
