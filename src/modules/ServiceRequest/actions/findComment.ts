import type { ApiResult } from '@/helpers/fetch/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AsyncAction } from '@/helpers/store/types'
import { pagePaths } from '../config'
import { isSameText } from '../helpers/isSameText'
import type { ServiceRequestAnswer } from '../types/ServiceRequestItem'
import type { ServiceRequestMessage } from '../types/ServiceRequestMessage'
import { getOneServiceRequest } from './getOneServiceRequest'

export const countComments = (text: string, messages: ServiceRequestMessage[] = []) =>
  messages.filter(({ description }) => isSameText(description, text)).length

/** Looks for a comment that got no answer. In the conversation, it is no draft any more. */
export const findComment =
  ({ id }: { id: string }): AsyncAction<ApiResult<ServiceRequestAnswer>> =>
  async (dispatch, getState) => {
    const result = await dispatch(getOneServiceRequest({ id }))
    const { comment = '', sentAfter } = getState().ServiceRequest?.drafts[id] ?? {}
    const messages = result.ok ? result.responseData?.serviceRequest.messages : []
    if (sentAfter !== undefined && countComments(comment, messages) > sentAfter) {
      if (appHistory.location.pathname === fillPath(pagePaths.Comment, { id })) {
        appHistory.returnTo(fillPath(pagePaths.Details, { id }))
      }
      dispatch({ type: 'COMMENT_FOUND', serviceRequestId: id })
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
