import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { applyUserContext } from '@/modules/Core/api/applyUserContext'
import type { UserContext } from '@/modules/Core/types/UserContext'
import type { CodedPlace } from '../types/QrInfo'
import { searchLocations } from './searchLocations'
import { validateQrCode } from './validateQrCode'

/** For the page that a place's code opens: takes the user to the place's site. */
export const checkQrInfo =
  ({ siteId, locationId }: CodedPlace): AsyncAction<ApiResult<UserContext>> =>
  async dispatch => {
    const result = await dispatch(validateQrCode({ siteId, locationId }))
    if (!result.ok || !result.responseData) return result
    const { site } = result.responseData
    // Services, colours and places may follow: whoever scans wants to go on.
    dispatch(applyUserContext(result.responseData))
    if (site) dispatch(searchLocations({ siteId: site.id }))
    return result
  }
