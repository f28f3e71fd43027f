import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { InAppNotification } from '../types/InAppNotification'
import { kept } from './kept'

interface Options {
  flushcache?: string
}

export const getNotificationsRequest = createApiAction<Options, InAppNotification[]>({
  argConfig: { flushcache: { toQueryString: true, defaultValue: () => '1' } },
  preRequest: mainApi('GET', '/v2/notification/inapplist'),
  answer: listOf(InAppNotification),
  then: {
    200: (list, dispatch) => dispatch(kept({ type: 'NOTIFICATIONS_RETURNED', list })),
    other: failWith('Error fetching pull notifications.'),
  },
  mock: mockResponse.getNotifications,
})
