import { model } from '@/app/core/model/model'
import { listOf, optional, text } from '@/app/core/model/readers'
import { Message } from './message'

/** Minutes and hours, which travel as texts, and the label of the button that leaves the payment page. */
export class TimeConfig extends model({
  cancellationAutoTime: ['cancellation_auto_time', optional(text)],
  yappyMerchantCloseTime: ['yappy_merchant_close_time', optional(text)],
  workingHours: ['working_hours', optional(text)],
  yappyBackButton: ['yappy_back_button', optional(text)],
}) {}

export class ErrorCode extends model({
  lang: ['lang', optional(text)],
  code: ['code', optional(text)],
  title: ['title', optional(text)],
  body: ['body', optional(text)],
  description: ['description', optional(text)],
}) {}

/** The film that explains how to pay with Yappy. */
export class YappyVideoSettings extends model({
  warningText: ['warning_text', optional(text)],
  videoText: ['video_text', optional(text)],
  videoUrl: ['video_url', optional(text)],
}) {}

export class YappySettingModel extends model({
  messages: ['messages', optional(listOf(Message))],
  timeConfig: ['time_config', optional(TimeConfig)],
  errorCodes: ['error_codes', optional(listOf(ErrorCode))],
  yappyVideoSettings: ['yappy_video_settings', optional(YappyVideoSettings)],
}) {}
