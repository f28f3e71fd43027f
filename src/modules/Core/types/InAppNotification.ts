/** What a notification can lead to. */
export type LinkedEntity = 'Content' | 'Event' | 'Survey'

export interface InAppNotification {
  id: string
  title: string
  message: string
  notificationDate: string
  /** The kind of the linked item, in the back end's several spellings. */
  serviceId?: string
  contentId?: string
  eventId?: string
  surveyId?: string
  surveyUrl?: string
}

/** As the store keeps it: with the item that it leads to. */
export interface LinkedNotification extends InAppNotification {
  objectId?: string
  linkedEntity?: LinkedEntity
}
