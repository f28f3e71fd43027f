import type { AsyncAction } from '@/helpers/store/types'
import { isAccessTokenUsable } from '@/helpers/tokens/isAccessTokenUsable'
import { buildRequest } from './buildRequest'
import { getRequestKey } from './getRequestKey'
import { runCall } from './runCall'
import type { ApiActionConfig, ApiActionCreator, ApiResult } from './types'
import { withNewToken } from './withNewToken'

/** Makes an action creator of the description of a back-end call. */
export const createApiAction = <Args extends object, Data>(
  config: ApiActionConfig<Args, Data>,
): ApiActionCreator<Args, Data> => {
  const { mock, withAccessToken = true } = config
  // Not shared with other creators, whose handlers do something else with an equal answer.
  const pendingRequests = new Map<string, Promise<ApiResult<Data, Args>>>()

  const create = (args: Args = {} as Args): AsyncAction<ApiResult<Data, Args>> => {
    if (!navigator.onLine) return async () => ({ ok: false })
    const call = buildRequest(config, args)
    const { url, method, headers, body } = call.request
    if (withAccessToken && !isAccessTokenUsable()) return withNewToken(() => create(args), url)

    return dispatch => {
      if (mock) return runCall(dispatch, config, call, args)
      const key = [method, getRequestKey({ url, headers }), body].join()
      const running = pendingRequests.get(key)
      if (running) return running
      const result = runCall(dispatch, config, call, args).finally(() =>
        pendingRequests.delete(key),
      )
      pendingRequests.set(key, result)
      return result
    }
  }
  return create
}
