/*
 * Puts a waiting time, counted from the last close, in front of the request for the notifications.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { notificationsSettleTime } from '../config/notifications'
import type { InAppNotification } from '../types/InAppNotification'
import { getNotificationsRequest } from './getNotificationsRequest'

/** Asks for the notifications, unless one was closed a moment ago. */
export const getNotifications =
  (): AsyncAction<ApiResult<InAppNotification[]>> => async (dispatch, getState) => {
    const { lastNotificationClose = 0 } = getState().Core
    // Such an `ok` comes without `responseData`, so callers can't count on a list in it. Where
    // none was closed, the 0 lies far enough back for the request to go out.
    if (lastNotificationClose + notificationsSettleTime >= Date.now()) return { ok: true }
    return dispatch(getNotificationsRequest())
  }
