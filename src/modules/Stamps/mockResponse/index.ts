/*
 * Mocks the three calls with cards that follow on each other: 7 of 9 stamps, then a full card,
 * then an empty one.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { createCollection, stampsToCollectReward } from './createCollection'

export const mockResponse = {
  getStamps: createMockResponse(200, async () => createCollection(7), 1),
  scanQRCode: createMockResponse(200, async () => createCollection(stampsToCollectReward), 1),
  redeemStamps: createMockResponse(200, async () => createCollection(0), 1),
}
