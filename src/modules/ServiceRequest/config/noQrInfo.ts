/*
 * Provides the state of QR scanning with no code, no error and nothing under way.
 */
import type { QrInfo } from '../types/QrInfo'

export const noQrInfo: QrInfo = {
  scanProcessing: false,
  scanError: false,
  isUnchecked: false,
  scanQRCode: null,
  isSiteChanged: false,
}
