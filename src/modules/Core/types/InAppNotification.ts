import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'

/** What a notification can lead to. */
export type LinkedEntity = 'Content' | 'Event' | 'Survey'

export const InAppNotification = object({
  id: string(),
  title: text,
  message: text,
  notificationDate: moment,
  /** The kind of the linked item, in the back end's several spellings. */
  serviceId: maybe(string()),
  contentId: maybe(string()),
  eventId: maybe(string()),
  surveyId: maybe(string()),
  surveyUrl: maybe(string()),
})
export type InAppNotification = InferOutput<typeof InAppNotification>

/** As the store keeps it: with the item that it leads to. */
export interface LinkedNotification extends InAppNotification {
  objectId?: string
  linkedEntity?: LinkedEntity
}
