import { BarcodeScanner } from '@capacitor-mlkit/barcode-scanning'
import type { CodeScanner } from './types'

export const phoneScanner: CodeScanner = {
  // Without any `await` before the start, a `stop` can't reach the plug-in first.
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
