import { model } from '@/app/core/model/model'
import { integer, listOf, number, text } from '@/app/core/model/readers'

class Amount extends model({ value: ['value', number] }) {}
class Polyline extends model({ points: ['points', text] }) {}
class Step extends model({ polyline: ['polyline', Polyline] }) {}

class Leg extends model({
  distance: ['distance', Amount],
  duration: ['duration', Amount],
  steps: ['steps', listOf(Step)],
}) {}

class Way extends model({
  waypointOrder: ['waypoint_order', listOf(integer)],
  legs: ['legs', listOf(Leg)],
}) {}

/** What Google's directions answer. */
export class Directions extends model({ status: ['status', text], routes: ['routes', listOf(Way)] }) {}
