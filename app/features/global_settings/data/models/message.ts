import { model } from '@/app/core/model/model'
import { optional, text } from '@/app/core/model/readers'

/** A text of the remote configuration. */
export class Message extends model({
  lang: ['lang', optional(text)],
  key: ['key', optional(text)],
  text: ['text', optional(text)],
  body: ['body', optional(text)],
  description: ['description', optional(text)],
  title: ['title', optional(text)],
}) {}
