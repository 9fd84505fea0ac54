import { model } from '@/app/core/model/model'
import { listOf, text } from '@/app/core/model/readers'

/** What customers can choose to say, by the number of stars. */
export class OrderRatingModel extends model({
  oneStar: ['1', listOf(text)],
  twoStar: ['2', listOf(text)],
  threeStar: ['3', listOf(text)],
  fourStar: ['4', listOf(text)],
  fiveStar: ['5', listOf(text)],
}) {
  tagsFor(stars: number): readonly string[] {
    const tags = [this.oneStar, this.twoStar, this.threeStar, this.fourStar, this.fiveStar][stars - 1]
    return [...new Set(tags)]
  }
}
