import { model } from '@/app/core/model/model'
import { boolean, optional, readableOf, text, withDefault } from '@/app/core/model/readers'

/** A club whose merchants sell to its members only. */
export class MembershipModel extends model({
  /** The id of a merchant, or of the corporate of several. */
  linkedId: ['linked_id', text],
  /** The name of the club in requests. */
  handle: ['handle', optional(text)],
  enabled: ['enabled', withDefault(boolean, true)],
}) {}

export class MembershipsListModel extends model({
  availableMemberships: ['available_memberships', withDefault(readableOf(MembershipModel), [])],
  enabled: ['enabled', withDefault(boolean, true)],
}) {}
