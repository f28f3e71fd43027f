import type { AsyncAction } from '@/helpers/store/types'
import type { CodedPlace } from '../types/QrInfo'
import { findLocation } from './findLocation'
import { updateQrInfo } from './updateQrInfo'
import { validateQrCode } from './validateQrCode'

/** For a code that is scanned on the way to a request; false when it leads to no place. */
export const checkAndProcessQrInfo =
  (place: CodedPlace): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const currentSiteId = getState().Core.context.site?.id
    const { ok, responseStatus = 0, responseData } = await dispatch(validateQrCode(place))
    const isRefused = responseStatus >= 400 && responseStatus < 500
    dispatch(updateQrInfo({ isUnchecked: !ok && !isRefused }))
    const site = ok && responseData?.site
    if (!site) return false
    if (site.id !== currentSiteId) dispatch(updateQrInfo({ isSiteChanged: true }))
    await dispatch(findLocation(site.id, place.locationId))
    dispatch(updateQrInfo({ scanQRCode: place }))
    return true
  }
