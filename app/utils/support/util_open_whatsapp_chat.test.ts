import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { AppSettingsModel } from '@/app/features/global_settings/data/models/app_settings_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { openOutside } from '../navigation/open_outside'
import { getStringForMessageWithUserName } from './support_greeting'
import { utilOpenWhatsappChat } from './util_open_whatsapp_chat'
import { getMessageHelpPriceSmart, getStringForMessageWithUserNameCorporate } from './util_whatsapp_messages'

test('the chat opens in the app, else on the web, to the number that the backend names', async () => {
  const configure = (appSettings?: AppSettingsModel) =>
    injector.registerSingleton(GlobalSettingsCubit, { state: { appSettings } } as GlobalSettingsCubit)
  configure()
  const open = vi.spyOn(device.links, 'open').mockImplementation(async (url) => url.startsWith('https://api.'))
  await utilOpenWhatsappChat('¡Hola! Soy Ana')
  configure(AppSettingsModel.fromJson({ contact_information: { whatsapp_support: '+5071' } }))
  await utilOpenWhatsappChat('')
  await utilOpenWhatsappChat('', { whatsappNumber: '+5072' })
  const text = '%C2%A1Hola!%20Soy%20Ana'
  expect(open.mock.calls.map(([url]) => url)).toEqual([
    `whatsapp://send?phone=+50760000000&text=${text}`,
    `https://api.whatsapp.com/send?phone=+50760000000&text=${text}`,
    'whatsapp://send?phone=+5071&text=',
    'https://api.whatsapp.com/send?phone=+5071&text=',
    'whatsapp://send?phone=+5072&text=',
    'https://api.whatsapp.com/send?phone=+5072&text=',
  ])

  open.mockResolvedValue(false)
  await utilOpenWhatsappChat('')
  expect(ZuviRouter.router.state.at(-1)?.kind).toBe('bar')
})

test('a message introduces the customer by name, if there is one', async () => {
  const messages = () => [
    getStringForMessageWithUserName(),
    getStringForMessageWithUserName({ orderId: '7' }),
    getStringForMessageWithUserName({ orderId: '7', fromOrder: true }),
    getStringForMessageWithUserName({ fromOrder: true }),
    getStringForMessageWithUserNameCorporate(),
    getMessageHelpPriceSmart('renovar'),
  ]
  await preferences.clearUserName()
  expect(messages()).toEqual([
    '¡Hola! quisiera comunicarme con ZUVI.',
    '¡Hola! quisiera comunicarme con ZUVI para solicitar asistencia de la orden 7.',
    '¡Hola! quisiera comunicarme con ZUVI para solicitar asistencia de la orden 7.',
    '¡Hola! quisiera comunicarme con ZUVI.',
    '¡Hola!, al parecer tengo un problema con mi cuenta corporativa.',
    'Solicito apoyo para renovar una membresía',
  ])
  await preferences.set({ userName: 'Ana' })
  expect(messages()).toEqual([
    '¡Hola! Soy Ana y quisiera comunicarme con ZUVI.',
    '¡Hola! Soy Ana y quisiera comunicarme con ZUVI para solicitar asistencia de la orden 7.',
    '¡Hola! Soy Ana solicitando apoyo con la orden 7.',
    '¡Hola! Soy Ana y quisiera comunicarme con ZUVI.',
    '¡Hola! Soy Ana, al parecer tengo un problema con mi cuenta corporativa.',
    'Soy Ana y solicito apoyo para renovar una membresía.',
  ])
})

test('of what the backend links to, only pages, stores and telephones open', async () => {
  const open = vi.spyOn(device.links, 'open').mockResolvedValue(true)
  const addresses = [
    'https://a.pa/x y',
    'market://details?id=a',
    'tel:+5071',
    'http://a.pa',
    'javascript:alert(1)',
    'a',
  ]
  for (const address of addresses) await openOutside(address)
  expect(open.mock.calls.flat()).toEqual(['https://a.pa/x%20y', 'market://details?id=a', 'tel:+5071'])
})
