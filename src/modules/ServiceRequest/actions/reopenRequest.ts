import type { AsyncAction } from '@/helpers/store/types'
import { noteSent } from './create'
import { getAllServiceRequests } from './getAllServiceRequests'

/**
 * Lets a request that got no answer be sent again, unless the list has it by now: false then. On a
 * line that still breaks nobody can say, and the result is undefined.
 */
export const reopenRequest =
  (path: string): AsyncAction<boolean | undefined> =>
  async (dispatch, getState) => {
    const { ok, responseStatus, isUnusable } = await dispatch(getAllServiceRequests())
    if (!ok && !responseStatus && !isUnusable) return
    const isOpen = getState().ServiceRequest?.newRequests[path] !== undefined
    if (isOpen) dispatch(noteSent(path, undefined))
    return isOpen
  }
