import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { StampCollection } from '../types/StampCollection'

export interface ScannedCode {
  siteId: string
  /** What the code at the till says. */
  qrCode: string
}

/** Adds a stamp. A code that is none is answered with 400. */
export const scanQRCode = createApiAction<ScannedCode, StampCollection>({
  argConfig: { siteId: { toQueryString: true }, qrCode: { toQueryString: true } },
  preRequest: foodOrderingApi('POST', '/v1/user/qr-code/submit'),
  answer: StampCollection,
  then: {
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'SCANNING_QR_CODE_FINISHED', siteId, collection }),
    other: failWith('Error scanning QR code'),
  },
  expectedStatus: 400,
  mock: mockResponse.scanQRCode,
})
