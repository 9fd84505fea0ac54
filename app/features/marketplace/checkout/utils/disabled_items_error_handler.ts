/*
 * Gathers the ids that a failed request's answer lists as gone into one failure object and hands
 * it to the cart, unless all the lists are empty.
 */
import { injector } from '@/app/core/DI/service_locator'
import { V3ItemAttachmentOrOptionNotAvailableFailure } from '@/app/core/error/failures'
import type { HttpRequestError } from '@/app/core/http/http_client'
import { isObject } from '@/app/core/model/readers'
import { textOf } from '@/app/core/model/value'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'

/** Marks in the cart what the backend no longer has, if its answer lists something. */
export function disabledItemsErrorHandler({ response }: HttpRequestError): void {
  // Object() turns a missing response or body into an empty object, so the reads below yield
  // undefined, which idsOf makes into empty lists.
  const body = Object(response?.data)
  const ids = new V3ItemAttachmentOrOptionNotAvailableFailure({
    itemsDisabled: idsOf(body.itemsDisabled),
    itemsNotFound: idsOf(body.itemsNotFound),
    catalogsDisabled: idsOf(body.catalogsDisabled),
    catalogsNotFound: idsOf(body.catalogsNotFound),
    catalogsOutTime: idsOf(body.catalogsOutTime),
    attachmentsDisabled: idsOf(body.attachmentsDisabled),
    attachmentsNotFound: idsOf(body.attachmentsNotFound),
    optionsDisabled: idsOf(body.optionsDisabled),
    optionsNotFound: idsOf(body.optionsNotFound),
  })
  const isAnythingGone = Object.values(ids).some((list) => list.length > 0)
  if (isAnythingGone) injector.get(CartCubit).addNotAvailableItemsAttachmentsAndOptions(ids)
}

function idsOf(list: unknown): readonly string[] {
  if (!Array.isArray(list)) return []
  // An entry may be the id itself or an object that carries it as _id. None is dropped, so the
  // result is as long as the list.
  return list.map((entry) => (isObject(entry) ? textOf(Object(entry)._id ?? '') : textOf(entry)))
}
