import type { AsyncAction } from '@/helpers/store/types'
import { noteSent } from './create'
import { getAllServiceRequests } from './getAllServiceRequests'

/** Lets a request that got no answer be sent again, unless the list has it by now: false then. */
export const reopenRequest =
  (path: string): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    await dispatch(getAllServiceRequests())
    const isOpen = getState().ServiceRequest?.newRequests[path] !== undefined
    if (isOpen) dispatch(noteSent(path, undefined))
    return isOpen
  }
