import { parseUrl } from '@/helpers/links/parseUrl'
import { decodePart } from '@/helpers/navigation/decodePart'
import type { AsyncAction } from '@/helpers/store/types'
import { modulePath } from '../config'
import type { CodedPlace } from '../types/QrInfo'
import { checkAndProcessQrInfo } from './checkAndProcessQrInfo'
import { updateQrInfo } from './updateQrInfo'

const codePath = new RegExp(`^${modulePath}/qr/([^/]+)/([^/]+)`, 'i')

/** The code of a place is an address, so that a phone's own camera opens the app. */
const readPlace = (content: string): CodedPlace | undefined => {
  const [, siteId, locationId] = parseUrl(content)?.pathname.match(codePath) ?? []
  if (!siteId || !locationId) return
  return { siteId: decodePart(siteId), locationId: decodePart(locationId) }
}

/** Takes what the scanner has read; `qrInfo` tells what comes of it. */
export const processQRCode =
  (content: string): AsyncAction<void> =>
  async dispatch => {
    dispatch(updateQrInfo({ scanProcessing: true }))
    const place = readPlace(content)
    const isAccepted = place !== undefined && (await dispatch(checkAndProcessQrInfo(place)))
    if (!isAccepted) dispatch(updateQrInfo({ scanError: true }))
  }
