import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { getGeoCode } from '../helpers/getGeoCode'
import { login } from './login'

/** Signs somebody in, for as long as they like, with the geography and language of the page. */
export const loginWithPassword =
  (username: string, psw: string): AsyncAction<ApiResult<unknown>> =>
  async (dispatch, getState) => {
    const { currentLanguageCode } = getState().Shared.language
    const geoCode = getGeoCode(getState())
    return dispatch(login({ geoCode, username, psw, scope: 'offline_access', currentLanguageCode }))
  }
