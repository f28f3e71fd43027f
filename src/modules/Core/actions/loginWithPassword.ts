import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { getGeoCode } from '../helpers/getGeoCode'
import { login } from './login'

/** Signs somebody in, for as long as they like, with the geography and language of the page. */
export const loginWithPassword =
  (username: string, typed: string): AsyncAction<ApiResult<unknown>> =>
  async (dispatch, getState) => {
    const { currentLanguageCode } = getState().Shared.language
    const geoCode = getGeoCode(getState())
    const scope = 'offline_access'
    const logIn = (psw: string) =>
      dispatch(login({ geoCode, username, psw, scope, currentLanguageCode }))
    const answer = await logIn(typed)
    // Most forms for a new password have left out the blanks around it.
    const isNewTry = answer.responseStatus === 400 && typed !== typed.trim()
    return isNewTry ? logIn(typed.trim()) : answer
  }
