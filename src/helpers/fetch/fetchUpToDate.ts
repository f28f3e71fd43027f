import { isRead } from '@/helpers/cache/isRead'
import { getSiteId } from '@/helpers/core/getSiteId'
import type { AppDispatch } from '@/helpers/store/types'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { session } from '@/helpers/tokens/session'
import { buildRequest } from './buildRequest'
import { fetchAnswer } from './fetchAnswer'
import { renewAccessToken } from './renewAccessToken'
import { tellProgress } from './tellProgress'
import type { ApiActionConfig, ApiRequest } from './types'

/**
 * Sends a call, and once more where what it was sent with holds no longer: the access token, which
 * may end before its time, or the site, which the user may have left before the answer came.
 */
export const fetchUpToDate = async <Args extends object, Data>(
  dispatch: AppDispatch,
  config: ApiActionConfig<Args, Data>,
  request: ApiRequest,
  args: Args,
) => {
  const { method, headers } = request
  const { signal } = session
  const answer = await fetchAnswer(request)
  // It would be sent again in the name of the next user.
  if (signal.aborted) return answer
  const siteId = getSiteId()
  const isLate = isRead(method) && request.siteId && siteId && siteId !== request.siteId
  const isShutOut = answer.status === 401 && config.withAccessToken !== false
  // Nothing has arrived. That has to be known before the renewal, which may end the sign-in.
  const isUnsent = isShutOut && !isRead(method)
  if (isUnsent) tellProgress(dispatch, config.releaseAction, args)
  const isRenewed =
    isShutOut &&
    (await forThisUser(
      renewAccessToken(dispatch, headers.get('Authorization')?.replace('Bearer ', '')),
    ))
  if (isUnsent && isRenewed) tellProgress(dispatch, config.lockAction, args)
  return isLate || isRenewed ? fetchAnswer(buildRequest(config, args)) : answer
}
