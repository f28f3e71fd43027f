import { invalidateCache } from '@/helpers/cache/invalidateCache'
import { isRead } from '@/helpers/cache/isRead'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import type { AppDispatch } from '@/helpers/store/types'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { createResponseHandler } from './createResponseHandler'
import { fetchUpToDate } from './fetchUpToDate'
import { isRefusal } from './isRefusal'
import { tellProgress } from './tellProgress'
import type { ApiActionConfig, ApiRequest, ApiResult, CallAction } from './types'
import { unanswered } from './unanswered'

const jsonHeaders = new Headers({ 'Content-Type': 'application/json' })

/**
 * Of a write that has failed, only a refusal says for sure that it was not taken; after a try without
 * an answer, which may have been, not even that.
 */
const sayIfUnclear = <Data>(
  result: ApiResult<Data>,
  { method, deed }: ApiRequest,
  status = 0,
): ApiResult<Data> => {
  const isRefused = isRefusal({ responseStatus: status }) && !(deed && unanswered.has(deed))
  return result.ok || isRefused || isRead(method) ? result : { ...result, mayHaveArrived: true }
}

/** Runs a call, and releases its lock in every case. */
export const runCall = async <Args extends object, Data>(
  dispatch: AppDispatch,
  config: ApiActionConfig<Args, Data>,
  request: ApiRequest,
  args: Args,
): Promise<ApiResult<Data>> => {
  const { lockAction, releaseAction, mock, then, isPersonal = true } = config
  const tell = (action?: CallAction<Args>) => tellProgress(dispatch, action, args)
  const handle = createResponseHandler(dispatch, config, args, request)
  tell(lockAction)
  let status: number | undefined
  try {
    const canned = typeof mock === 'function' ? mock(args) : mock
    const asking = canned
      ? Promise.resolve({ ...canned, headers: jsonHeaders })
      : fetchUpToDate(dispatch, config, request, args)
    const answer = await (isPersonal ? forThisUser(asking) : asking)
    status = answer.status
    const result = await handle(answer)
    if (!Object.hasOwn(then, status)) tell(releaseAction)
    return sayIfUnclear(result, request, status)
  } catch (error) {
    console.error('Fetch error', error)
    // The next try has to ask the back end, not the cache that may have brought the bad answer.
    await removeCachedResponse(request)
    await invalidateCache(request)
    tell(releaseAction)
    const isUnusable = status === undefined ? undefined : true
    return sayIfUnclear({ success: false, isUnusable }, request, status)
  }
}
