import { type InferOutput, object, picklist, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'
import { webAddress } from '@/helpers/answers/webAddress'
import { Images } from '@/modules/Core/types/ImagePayload'

const common = {
  id: string(),
  title: text,
  /** HTML. */
  details: maybe(string()),
  /** The category: "Promotional", "Featured" or any other word. */
  type: maybe(string()),
  /** ISO, or month/day/year with a 12-hour time. */
  publishedDate: moment,
  link: maybe(object({ url: webAddress })),
  /** What else it is about. */
  linkedEntity: maybe(picklist(['Event', 'Survey'])),
  linkedEntityId: maybe(string()),
}

/** A piece of news. A list may leave out what the details tell: that stays as it was known. */
export const ContentItem = object({
  ...common,
  /** Ids; the first one is its picture. */
  images: maybe(listOf(string())),
})
export type ContentItem = InferOutput<typeof ContentItem>

export const ContentListAnswer = object({ contents: listOf(ContentItem) })
export type ContentListAnswer = InferOutput<typeof ContentListAnswer>

/** The details bring the images themselves. */
export const ContentAnswer = object({ ...common, images: maybe(Images) })
export type ContentAnswer = InferOutput<typeof ContentAnswer>
