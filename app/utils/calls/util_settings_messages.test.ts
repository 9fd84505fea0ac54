import { expect, test } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { textTemplate } from '@/app/core/localization/translate'
import { Message } from '@/app/features/global_settings/data/models/message'
import { TimeConfig, YappySettingModel } from '@/app/features/global_settings/data/models/yappy_setting_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import {
  utilGetDynamicTexts,
  utilGetErrorCodesMessageFromMessages,
  utilGetYappySettingMsg,
} from './util_settings_messages'

test('a configured text wins, even an empty one, when its key is the same to the letter', () => {
  const messages = [new Message({ key: 'order_duplicated_title', text: '' }), new Message({ key: 'Confirming_title' })]
  expect(utilGetErrorCodesMessageFromMessages('order_duplicated_title', messages)).toBe('')
  expect(utilGetErrorCodesMessageFromMessages('confirming_title', messages)).toBe(textTemplate('confirming_title'))
})

test('before the configuration has loaded, the texts of the app stand in', () => {
  injector.registerSingleton(GlobalSettingsCubit, new GlobalSettingsCubit({} as never))
  expect(utilGetDynamicTexts('confirming_title')).toBe(textTemplate('confirming_title'))
})

const times = 'Espera {auto_time}, {close_time} o {working_hours}'
const account = { keyReplace: '{account}', replace: '$& 04' }

test.each([
  ['yappy_back_button', { key: 'YAPPY_Back_Button', text: times }, {}, 'Espera 5, 10 o 24'],
  ['yappy_back_button', { key: 'yappy_back_button', text: times }, { cancellationAutoTime: '03' }, 'Espera 3, 10 o 24'],
  ['yappy_back_button', { key: 'yappy_back_button', text: times }, { workingHours: '2 h' }, 'Espera 5, 10 o 24'],
  ['yappy_refund_message', { key: 'yappy_refund_message', text: '' }, {}, textTemplate('yappy_refund_soporte')],
  ['yappy_refund_account', { key: 'yappy_refund_account', text: '{account} y {account}' }, {}, '$& 04 y $& 04'],
] as const)('the Yappy message %s, configured as %j with %j', (key, message, timeConfig, text) => {
  const messages = [new Message(message), new Message({ key: 'yappy_refund_message', text: 'The second' })]
  const settings = new YappySettingModel({ messages, timeConfig: new TimeConfig(timeConfig) })
  expect(utilGetYappySettingMsg(key, settings, account)).toBe(text)
})
