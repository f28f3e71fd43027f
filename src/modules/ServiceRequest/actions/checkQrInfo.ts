import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import type { UserContext } from '@/modules/Core/types/UserContext'
import type { CodedPlace } from '../types/QrInfo'
import { findLocation } from './findLocation'
import { validateQrCode } from './validateQrCode'

/** For the page that a place's code opens: takes the user to the place's site. */
export const checkQrInfo =
  (place: CodedPlace): AsyncAction<ApiResult<UserContext>> =>
  async dispatch => {
    const result = await dispatch(validateQrCode(place))
    const site = result.ok && result.responseData?.site
    if (site) dispatch(findLocation(site.id, place.locationId))
    return result
  }
