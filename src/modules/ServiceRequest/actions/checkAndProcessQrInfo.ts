import type { AsyncAction } from '@/helpers/store/types'
import { applyUserContext } from '@/modules/Core/api/applyUserContext'
import type { CodedPlace } from '../types/QrInfo'
import { searchLocations } from './searchLocations'
import { updateQrInfo } from './updateQrInfo'
import { validateQrCode } from './validateQrCode'

/** For a code that is scanned on the way to a request; false when it leads to no place. */
export const checkAndProcessQrInfo =
  (place: CodedPlace): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const currentSiteId = getState().Core.context.site?.id
    const { ok, responseData } = await dispatch(validateQrCode(place))
    const site = ok && responseData?.site
    if (!site) return false
    await dispatch(applyUserContext(responseData))
    if (site.id !== currentSiteId) dispatch(updateQrInfo({ isSiteChanged: true }))
    await dispatch(searchLocations({ siteId: site.id }))
    dispatch(updateQrInfo({ scanQRCode: place }))
    return true
  }
