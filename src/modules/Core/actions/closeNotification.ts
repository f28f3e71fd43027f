/*
 * Closes a notification at the back end, records when that was, and plans a fresh look at the
 * list.
 */
import { invalidateCache } from '@/helpers/cache/invalidateCache'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { notificationsSettleTime } from '../config/notifications'
import { mockResponse } from '../mockResponse'
import { getNotificationsRequest } from './getNotificationsRequest'

/**
 * Shared by all calls, so that a later close can cancel the request that an earlier one has
 * planned.
 */
let refetch: ReturnType<typeof setTimeout> | undefined

export const closeNotification = createApiAction<{ notificationId: string }>({
  argConfig: { notificationId: { toBody: true } },
  preRequest: mainApi('POST', '/v2/notification/close'),
  lockAction: ({ notificationId }) => ({ type: 'CLOSE_NOTIFICATION_POSTING', notificationId }),
  releaseAction: ({ notificationId }) => ({ type: 'CLOSE_NOTIFICATION_FAILED', notificationId }),
  then: {
    // 202 says that the request was accepted, not that it is done, so the list is asked for after
    // a delay.
    202: async (_, dispatch, { notificationId }) => {
      await invalidateCache({ url: '/v2/notification/inapplist' })
      // However many are closed in a row, one look at the list follows the last of them.
      clearTimeout(refetch)
      // Takes the bare request, as `getNotifications` could still hold back at the moment the
      // timer fires.
      refetch = setTimeout(() => dispatch(getNotificationsRequest()), notificationsSettleTime)
      // Until the settle time has passed, `getNotifications` goes by this time and sends no
      // request.
      dispatch({
        type: 'CLOSE_NOTIFICATION_POSTED',
        notificationId,
        lastNotificationClose: Date.now(),
      })
    },
    other: failWith('Error closing notification'),
  },
  mock: mockResponse.closeNotification,
})
