import { injector } from '@/app/core/DI/service_locator'
import type { Message } from '@/app/features/global_settings/data/models/message'
import type { YappySettingModel } from '@/app/features/global_settings/data/models/yappy_setting_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { wholeNumberOf } from '../text/whole_number_of'
import { utilGetDefaultMsgKey, type MessageKey } from './util_get_default_msg_key'

// The texts that the backend words in its configuration. Where it has none, the app's own stands in.

/** Puts `replace` in every place where a text says `keyReplace`, such as "{auto_time}". */
interface ReplacesModel {
  readonly keyReplace: string
  readonly replace: string
}

export function utilGetErrorCodesMessageFromMessages(key: MessageKey, messages: readonly Message[]): string {
  return messages.find((message) => message.key === key)?.text ?? utilGetDefaultMsgKey(key)
}

/** One of the messages that any feature may show. */
export function utilGetSettingsMessage(key: MessageKey): string {
  return utilGetErrorCodesMessageFromMessages(key, injector.get(GlobalSettingsCubit).state.errorCodesMessages)
}

export function utilGetDynamicTexts(key: MessageKey): string {
  const { appSettings } = injector.get(GlobalSettingsCubit).state
  return utilGetErrorCodesMessageFromMessages(key, appSettings?.dynamicTexts ?? [])
}

export function utilGetYappySettingMsg(
  key: MessageKey,
  settings?: YappySettingModel,
  ...replaces: ReplacesModel[]
): string {
  const text = settings?.messages?.find((message) => message.key?.toLowerCase() === key)?.text
  return utiListReplaces(
    replaces,
    text ? utilGetYappySettingMsgTimeReplaces(text, settings) : utilGetDefaultMsgKey(key),
  )
}

function utilGetYappySettingMsgTimeReplaces(text: string, settings?: YappySettingModel): string {
  const { cancellationAutoTime, yappyMerchantCloseTime, workingHours } = settings?.timeConfig ?? {}
  const number = (configured: string | undefined, otherwise: number) => `${wholeNumberOf(configured) ?? otherwise}`
  const replaces = [
    { keyReplace: '{auto_time}', replace: number(cancellationAutoTime, 5) },
    { keyReplace: '{close_time}', replace: number(yappyMerchantCloseTime, 10) },
    { keyReplace: '{working_hours}', replace: number(workingHours, 24) },
  ]
  return utiListReplaces(replaces, text)
}

export function utiListReplaces(replaces: readonly ReplacesModel[], text: string): string {
  return replaces.reduce((result, { keyReplace, replace }) => result.replaceAll(keyReplace, () => replace), text)
}
