import { invalidateCache } from '@/helpers/cache/invalidateCache'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import type { AppDispatch } from '@/helpers/store/types'
import { createResponseHandler } from './createResponseHandler'
import { fetchUpToDate } from './fetchUpToDate'
import type { ApiActionConfig, ApiRequest, ApiResult, CallAction } from './types'

const jsonHeaders = new Headers({ 'Content-Type': 'application/json' })

/** Runs a call, and releases its lock in every case. */
export const runCall = async <Args extends object, Data>(
  dispatch: AppDispatch,
  config: ApiActionConfig<Args, Data>,
  request: ApiRequest,
  args: Args,
): Promise<ApiResult<Data>> => {
  const { lockAction, releaseAction, mock, then } = config
  const tell = (action?: CallAction<Args>) =>
    action && dispatch(typeof action === 'function' ? action(args) : action)
  const handle = createResponseHandler(dispatch, config, args, request)
  tell(lockAction)
  try {
    const canned = typeof mock === 'function' ? mock(args) : mock
    const answer = canned
      ? { ...canned, headers: jsonHeaders }
      : await fetchUpToDate(dispatch, config, request, args)
    const result = await handle(answer)
    if (!Object.hasOwn(then, result.responseStatus ?? 0)) tell(releaseAction)
    return result
  } catch (error) {
    console.error('Fetch error', error)
    // The next try has to ask the back end, not the cache that may have brought the bad answer.
    await removeCachedResponse(request)
    await invalidateCache(request)
    tell(releaseAction)
    return { success: false }
  }
}
