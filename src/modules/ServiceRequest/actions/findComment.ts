import type { ApiResult } from '@/helpers/fetch/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AsyncAction } from '@/helpers/store/types'
import { pagePaths } from '../config'
import { tellSent } from '../helpers/tellSent'
import type { ServiceRequestAnswer } from '../types/ServiceRequestItem'
import { getOneServiceRequest } from './getOneServiceRequest'

interface Search {
  id: string
  /** Somebody has just opened the form, to write more. */
  isOpening?: boolean
}

/**
 * Looks for a comment that got no answer. In the conversation, it is no draft any more: whoever waits
 * for it at the form is done there.
 */
export const findComment =
  ({ id, isOpening }: Search): AsyncAction<ApiResult<ServiceRequestAnswer>> =>
  async (dispatch, getState) => {
    const result = await dispatch(getOneServiceRequest({ id }))
    const isFound = getState().ServiceRequest?.drafts[id]?.comment === undefined
    if (isFound && appHistory.location.pathname === fillPath(pagePaths.Comment, { id })) {
      if (isOpening) tellSent()
      else appHistory.returnTo(fillPath(pagePaths.Details, { id }))
    }
    return result
  }

/**
 * Lets a comment that got no answer be sent again, unless it is in the conversation by now: false
 * then. On a line that still breaks nobody can say, and the result is undefined.
 */
export const reopenComment =
  (id: string): AsyncAction<boolean | undefined> =>
  async (dispatch, getState) => {
    const { ok, responseStatus, isUnusable } = await dispatch(findComment({ id }))
    if (!ok && !responseStatus && !isUnusable) return
    return getState().ServiceRequest?.drafts[id]?.sentAfter !== undefined
  }
