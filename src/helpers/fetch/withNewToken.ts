import type { AsyncAction } from '@/helpers/store/types'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { renewAccessToken } from './renewAccessToken'
import type { ApiResult } from './types'
import { withoutQuery } from './withoutQuery'

/** A call that needs a usable access token first. It asks for one once, then it gives up. */
export const withNewToken = <Data>(
  createCall: () => AsyncAction<ApiResult<Data>>,
  url: string,
): AsyncAction<ApiResult<Data>> => {
  if (!getRefreshToken()) {
    return async () => {
      console.log('no refresh token, unable to proceed with request', withoutQuery(url))
      return {}
    }
  }
  return async dispatch =>
    (await forThisUser(renewAccessToken(dispatch))) ? dispatch(createCall()) : { ok: false }
}
