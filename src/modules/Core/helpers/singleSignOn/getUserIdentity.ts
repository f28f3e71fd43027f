import type { AsyncAction } from '@/helpers/store/types'
import { getIdentityContext } from '../../actions/getIdentityContext'
import type { IdentityContext } from '../../types/Identity'

/** How somebody signs in; null when that could not be found out. */
export const getUserIdentity =
  (username: string): AsyncAction<IdentityContext | null> =>
  async dispatch => {
    const { ok, responseData } = await dispatch(getIdentityContext({ username }))
    return (ok && responseData) || null
  }
