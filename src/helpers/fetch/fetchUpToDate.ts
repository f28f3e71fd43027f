import { isRead } from '@/helpers/cache/isRead'
import { getSiteId } from '@/helpers/core/getSiteId'
import type { AppDispatch } from '@/helpers/store/types'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { buildRequest } from './buildRequest'
import { fetchAnswer } from './fetchAnswer'
import { renewAccessToken } from './renewAccessToken'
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
  const answer = await fetchAnswer(request)
  const siteId = getSiteId()
  const isLate = isRead(method) && request.siteId && siteId && siteId !== request.siteId
  const isRenewed =
    answer.status === 401 &&
    config.withAccessToken !== false &&
    (await forThisUser(
      renewAccessToken(dispatch, headers.get('Authorization')?.replace('Bearer ', '')),
    ))
  return isLate || isRenewed ? fetchAnswer(buildRequest(config, args)) : answer
}
