import { expect, test, vi } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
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
    getPricesmartSettings: async () => ({ value: {} }),
    getSettings: async () => ({ value: new AppSettingsModel({ dynamicTexts: [new Message({ text: load })] }) }),
    getCreditCardValidators: async () => ({ value: {} }),
  } as unknown as ISettingsRepository
}

test('what fails keeps its former copy', async () => {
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
  expect(held()).toEqual(['second', 'first', 'second', 'second'])
})

test('what has never been had is asked for until it is there, and nothing else', async () => {
  vi.useFakeTimers()
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const repository = documentsOf('first')
  const getSettings = vi.spyOn(repository, 'getSettings')
  const getPricesmartSettings = vi.spyOn(repository, 'getPricesmartSettings')
  getPricesmartSettings.mockResolvedValueOnce(failure).mockResolvedValueOnce(failure)
  const cubit = new GlobalSettingsCubit(repository)
  await cubit.getPaymentMethodsYappySettings()
  expect(cubit.state.pricesmartSettings).toBeUndefined()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(cubit.state.pricesmartSettings).toBeDefined()
  expect([getPricesmartSettings, getSettings].map((asked) => asked.mock.calls.length)).toEqual([3, 1])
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
