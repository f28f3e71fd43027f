import type { CapacitorBarcodeScannerPlugin } from '@capacitor/barcode-scanner'
import { registerPlugin } from '@capacitor/core'

// The package's own script brings a scanner for browsers along, which is larger than this app.
const scanner = registerPlugin<CapacitorBarcodeScannerPlugin>('CapacitorBarcodeScanner')

// All of them, or the plug-in refuses: any code, the camera at the back, the screen as it is held.
const options = {
  hint: 17,
  cameraDirection: 1,
  scanOrientation: 3,
  scanInstructions: ' ',
  scanButton: false,
  scanText: ' ',
}

const wasCancelled = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'OS-PLUG-BARC-0006'

/** Shows the phone's own scanner; nothing when the user closes it. */
export const scanBarcode = async () => {
  try {
    const { ScanResult } = await scanner.scanBarcode(options)
    return ScanResult
  } catch (error) {
    if (!wasCancelled(error)) throw error
  }
}
