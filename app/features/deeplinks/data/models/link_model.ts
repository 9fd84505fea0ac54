import { model } from '@/app/core/model/model'
import { fromDynamicToString, text } from '@/app/core/model/readers'

/** What a short link stands for. */
export class LinkModel extends model({ url: ['url', fromDynamicToString] }) {}

export class ShortLinkModel extends model({ shortUrl: ['short_url', text] }) {}
