import { BarcodeScanner } from '@capacitor-mlkit/barcode-scanning'
import type { CodeScanner } from './types'

export const phoneScanner: CodeScanner = {
  // Nothing here waits in between, so that a `stop` always reaches the plug-in after the start.
  start: onCode =>
    new Promise((_, reject) => {
      BarcodeScanner.addListener('barcodesScanned', ({ barcodes }) => {
        for (const { rawValue } of barcodes) if (rawValue) onCode(rawValue)
      })
      BarcodeScanner.addListener('scanError', ({ message }) => reject(new Error(message)))
      BarcodeScanner.startScan().catch(reject)
    }),
  stop: () => {
    BarcodeScanner.removeAllListeners()
    BarcodeScanner.stopScan()
  },
}
