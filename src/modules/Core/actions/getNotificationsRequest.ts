/*
 * Fetches the in-app notifications and hands the list to the store. It doesn't look at the last
 * close; `getNotifications` does that before calling it.
 */
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { InAppNotification } from '../types/InAppNotification'

interface Options {
  /**
   * When left out it is sent as `1`, by the default in `argConfig`.
   */
  flushcache?: string
}

export const getNotificationsRequest = createApiAction<Options, InAppNotification[]>({
  argConfig: { flushcache: { toQueryString: true, defaultValue: () => '1' } },
  preRequest: mainApi('GET', '/v2/notification/inapplist'),
  answer: listOf(InAppNotification),
  then: {
    200: (list, dispatch) => dispatch({ type: 'NOTIFICATIONS_RETURNED', list }),
    other: failWith('Error fetching pull notifications.'),
  },
  mock: mockResponse.getNotifications,
})
