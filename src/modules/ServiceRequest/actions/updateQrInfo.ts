/*
 * Builds the action that hands changed fields of the QR info to the store; fields left out of the
 * payload are simply not in it.
 */
import type { AppAction } from '@/helpers/store/types'
import type { QrInfo } from '../types/QrInfo'

export const updateQrInfo = (payload: Partial<QrInfo>): AppAction => ({
  type: 'UPDATE_QR_INFO',
  payload,
})
