/*
 * Lists a user's notifications and closes one by replacing the list with a filtered copy; an
 * unknown id changes nothing and still gets 202.
 */
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

export const routes = [
  route('GET /v2/notification/inapplist', {
    token: true,
    query: { flushcache: String },
    answer: ({ user }) => user.notifications,
  }),

  route('POST /v2/notification/close', {
    token: true,
    body: { notificationId: String },
    answer: ({ user, body }) => {
      user.notifications = user.notifications.filter(({ id }) => id !== body.notificationId)
      return reply(202, {})
    },
  }),
]
