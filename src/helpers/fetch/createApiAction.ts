import type { AsyncAction } from '@/helpers/store/types'
import { isAccessTokenUsable } from '@/helpers/tokens/isAccessTokenUsable'
import { session } from '@/helpers/tokens/session'
import { buildRequest } from './buildRequest'
import { getRequestKey } from './getRequestKey'
import { runCall } from './runCall'
import { runningCalls } from './runningCalls'
import type { ApiActionConfig, ApiActionCreator, ApiResult } from './types'
import { withNewToken } from './withNewToken'

type DescribedAnswer<Data> = Required<Pick<ApiActionConfig<object, Data>, 'answer'>>

/**
 * Makes an action creator of the description of a back-end call. Whoever reads the answer names its
 * type, and has to say what it looks like.
 */
export function createApiAction<Args extends object, Data>(
  config: ApiActionConfig<Args, Data> & DescribedAnswer<Data>,
): ApiActionCreator<Args, Data>
export function createApiAction<Args extends object>(
  config: ApiActionConfig<Args, unknown>,
): ApiActionCreator<Args, unknown>
export function createApiAction<Args extends object, Data>(config: ApiActionConfig<Args, Data>) {
  const { mock, withAccessToken = true } = config
  // Not shared with other creators, whose handlers do something else with an equal answer.
  const pendingRequests = new Map<string, Promise<ApiResult<Data>>>()

  const prepare = (args: Args): AsyncAction<ApiResult<Data>> => {
    const isOwn = !withAccessToken || !session.isTakenOver()
    if (!navigator.onLine || !isOwn) return async () => ({ ok: false })
    const request = buildRequest(config, args)
    const { url, method } = request
    if (withAccessToken && !isAccessTokenUsable()) return withNewToken(() => prepare(args), url)

    return dispatch => {
      if (mock) return runCall(dispatch, config, request, args)
      // By the arguments: of two presses of a button, each would fill in a time of its own.
      const key = [session.id, method, getRequestKey(request), JSON.stringify(args)].join()
      const running = pendingRequests.get(key)
      if (running) return running
      const result = runCall(dispatch, config, request, args).finally(() =>
        pendingRequests.delete(key),
      )
      pendingRequests.set(key, result)
      return result
    }
  }

  const create = (args: Args = {} as Args): AsyncAction<ApiResult<Data>> => {
    const call = prepare(args)
    return (...store) => runningCalls.follow(create, args, call(...store))
  }
  return create
}
