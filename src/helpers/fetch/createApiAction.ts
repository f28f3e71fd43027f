import type { AsyncAction } from '@/helpers/store/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isAccessTokenUsable } from '@/helpers/tokens/isAccessTokenUsable'
import { buildRequest } from './buildRequest'
import { getRequestKey } from './getRequestKey'
import { renewAccessToken } from './renewAccessToken'
import { runCall } from './runCall'
import type { ApiActionConfig, ApiActionCreator, ApiResult } from './types'
import { withoutQuery } from './withoutQuery'

/** Makes an action creator of the description of a back-end call. */
export const createApiAction = <Args extends object, Data>(
  config: ApiActionConfig<Args, Data>,
): ApiActionCreator<Args, Data> => {
  const { mock, withAccessToken = true } = config
  const pendingRequests = new Map<string, Promise<ApiResult<Data, Args>>>()

  const create = (args: Args = {} as Args): AsyncAction<ApiResult<Data, Args>> => {
    if (!navigator.onLine) return async () => ({ ok: false })
    const call = buildRequest(config, args)
    const { request } = call

    if (withAccessToken && !isAccessTokenUsable()) {
      const refreshToken = getRefreshToken()
      if (refreshToken) {
        return async dispatch =>
          (await renewAccessToken(dispatch, refreshToken)) ? dispatch(create(args)) : { ok: false }
      }
      return async () => {
        console.log('no refresh token, unable to proceed with request', withoutQuery(request.url))
        return {}
      }
    }

    return dispatch => {
      if (mock) return runCall(dispatch, config, call, args)
      const key = [request.method, getRequestKey(request), request.body].join()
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
