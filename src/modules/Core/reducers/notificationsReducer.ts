/*
 * Keeps two lists of notifications in step: the one on show, and a fuller one that still holds
 * those whose closing is pending. An arriving list fills both, after each entry has got the item
 * it leads to. Closing then takes an entry out of the first list at once and out of the second
 * only on confirmation, so that a failure can bring it back from there.
 */
import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'
import type { InAppNotification, LinkedNotification } from '../types/InAppNotification'

const link = (notification: InAppNotification): LinkedNotification => {
  const { serviceId, contentId, eventId, surveyId } = notification
  switch (serviceId) {
    case 'Content':
      return { ...notification, objectId: contentId, linkedEntity: 'Content' }
    case 'Event':
    case 'Events':
      return { ...notification, objectId: eventId, linkedEntity: 'Event' }
    case 'Survey':
    case 'Surveys':
      return { ...notification, objectId: surveyId, linkedEntity: 'Survey' }
    // Without a known service the notification stays in the list, but has neither `objectId` nor
    // `linkedEntity`.
    default:
      return notification
  }
}

const without = (notifications: LinkedNotification[], closedId: string) =>
  notifications.filter(({ id }) => id !== closedId)

/** A notification goes when its closing begins, and comes back when that fails. */
export const notificationsReducer = (state: CoreState, action: CoreAction): CoreState => {
  const { notifications, unclosedNotifications } = state
  switch (action.type) {
    case 'NOTIFICATIONS_RETURNED': {
      const list = action.list.map(link)
      return { ...state, notifications: list, unclosedNotifications: list }
    }
    case 'CLOSE_NOTIFICATION_POSTING':
      return { ...state, notifications: without(notifications, action.notificationId) }
    // Filtering the fuller list, not appending to the shown one, puts the entry back in its old
    // place. Other pending closings stay hidden: with a, b and c unclosed and only c shown, a
    // failure for a gives a and c.
    case 'CLOSE_NOTIFICATION_FAILED':
      return {
        ...state,
        notifications: unclosedNotifications.filter(
          ({ id }) => id === action.notificationId || notifications.some(shown => shown.id === id),
        ),
      }
    case 'CLOSE_NOTIFICATION_POSTED':
      return {
        ...state,
        notifications: without(notifications, action.notificationId),
        unclosedNotifications: without(unclosedNotifications, action.notificationId),
        lastNotificationClose: action.lastNotificationClose,
      }
    default:
      return state
  }
}
