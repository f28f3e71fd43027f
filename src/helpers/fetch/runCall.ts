import { invalidateCache } from '@/helpers/cache/invalidateCache'
import type { AppDispatch } from '@/helpers/store/types'
import type { buildRequest } from './buildRequest'
import { createResponseHandler } from './createResponseHandler'
import { fetchAnswer } from './fetchAnswer'
import type { ApiActionConfig, ApiResult } from './types'

const jsonHeaders = new Headers({ 'Content-Type': 'application/json' })

/** Runs a call, and releases its lock in every case. */
export const runCall = async <Args extends object, Data>(
  dispatch: AppDispatch,
  config: ApiActionConfig<Args, Data>,
  { request, lockActionArgs, thenCustomArg }: ReturnType<typeof buildRequest<Args, Data>>,
  args: Args,
): Promise<ApiResult<Data, Args>> => {
  const { lockAction, releaseAction, mock, then } = config
  const handle = createResponseHandler(dispatch, config, thenCustomArg, request)
  const release = () => releaseAction && dispatch({ ...releaseAction, ...lockActionArgs })
  if (lockAction) dispatch({ ...lockAction, ...lockActionArgs })
  try {
    const canned = typeof mock === 'function' ? mock(args) : mock
    const result = await handle(
      canned ? { ...canned, headers: jsonHeaders } : await fetchAnswer(request),
    )
    if (!then[result.responseStatus ?? 0]) release()
    return result
  } catch (error) {
    console.error('Fetch error', error)
    await invalidateCache(request)
    release()
    return { success: false, dispatch, thenCustomArg }
  }
}
