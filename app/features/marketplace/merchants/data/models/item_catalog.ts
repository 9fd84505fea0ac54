import { model } from '@/app/core/model/model'
import { integer, listOf, text, withDefault } from '@/app/core/model/readers'
import { getDayScheduleEnumFromString } from '@/app/features/marketplace/shared/utils/week_days_abbreviation'

/** When, on one weekday, a catalogue is on sale: from and to which minute after midnight. */
export class DayModelEnum extends model({
  day: ['day', (json) => getDayScheduleEnumFromString(text(json))],
  startTime: ['start_time', withDefault(integer, 0)],
  endTime: ['end_time', withDefault(integer, 0)],
}) {
  /** A slot without a day must still be read back, or the cart that holds it is lost. */
  override toJSON() {
    return { ...super.toJSON(), day: this.day ?? '' }
  }
}

/** The time table of a merchant's catalogue, or of a single item. */
export class ItemCatalog extends model({ schedule: ['schedule', listOf(DayModelEnum)] }) {}
