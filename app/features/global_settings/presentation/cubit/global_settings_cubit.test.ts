import { expect, test } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { ServerFailure } from '@/app/core/error/failures'
import { AppSettingsModel } from '../../data/models/app_settings_model'
import { Message } from '../../data/models/message'
import { SettingsPaymentMethodsModel } from '../../data/models/settings_payment_methods_model'
import { YappySettingModel } from '../../data/models/yappy_setting_model'
import type { ISettingsRepository } from '../../data/repositories/settings_repository'
import { GlobalSettingsCubit } from './global_settings_cubit'
import { SettingsCubit } from './settings_cubit'

const failure = { failure: new ServerFailure() }

/** Every document names the load that it belongs to. */
function documentsOf(load: string) {
  return {
    getPaymentMethodsYappySettings: async () => ({ value: new YappySettingModel({ messages: [] }) }),
    getErrorCodesMessages: async () => ({ value: [new Message({ text: load })] }),
    getPaymentErrorCodes: async () => ({ value: new Map([[load, {}]]) }),
    getModalErrorCodesMobile: async () => ({ value: new Map([[load, {}]]) }),
    getPricesmartSettings: async () => failure,
    getSettings: async () => ({ value: new AppSettingsModel({ dynamicTexts: [new Message({ text: load })] }) }),
    getCreditCardValidators: async () => failure,
  } as unknown as ISettingsRepository
}

test('what fails keeps its former copy, and so does what needs it', async () => {
  const repository = documentsOf('first')
  const cubit = new GlobalSettingsCubit(repository)
  const held = () => {
    const { errorCodesMessages, paymentErrorCodes, modalErrorCodes, appSettings } = cubit.state
    const [codes, dialogs] = [paymentErrorCodes, modalErrorCodes].map((map) => [...map.keys()][0])
    return [errorCodesMessages[0]?.text, codes, dialogs, appSettings?.dynamicTexts?.[0]?.text]
  }
  await cubit.getPaymentMethodsYappySettings()
  expect(held()).toEqual(['first', 'first', 'first', 'first'])

  Object.assign(repository, documentsOf('second'), { getPaymentErrorCodes: async () => failure })
  await cubit.getPaymentMethodsYappySettings()
  expect(held()).toEqual(['second', 'first', 'first', 'second'])

  Object.assign(repository, documentsOf('third'), { getModalErrorCodesMobile: async () => failure })
  await cubit.getPaymentMethodsYappySettings()
  expect(held()).toEqual(['third', 'third', 'first', 'third'])
})

test('the first entry of a payment method switches it; a failed request changes nothing', async () => {
  const methods = [true, false].map(
    (enabled) => new SettingsPaymentMethodsModel({ name: EnumPaymentType.credit, enabled }),
  )
  const answers = [failure, { value: methods }]
  const cubit = new SettingsCubit({ getPaymentMethodsSettings: async () => answers.shift() } as never)
  await cubit.getPaymentMethodsSettings()
  expect(cubit.state).toEqual({ creditEnabled: true, yappyEnabled: true })
  await cubit.getPaymentMethodsSettings()
  expect(cubit.state).toEqual({ creditEnabled: true, yappyEnabled: false })
})
