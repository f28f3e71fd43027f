/** Rejects, or finds nothing, when there is no code in the picture. */
export type ReadCode = (video: HTMLVideoElement) => Promise<string | undefined>

interface BarcodeDetector {
  detect: (source: HTMLVideoElement) => Promise<{ rawValue: string }[]>
}

declare global {
  interface Window {
    /** Only some browsers have it. */
    BarcodeDetector?: {
      new (): BarcodeDetector
      getSupportedFormats: () => Promise<string[]>
    }
  }
}

/** The browser's own reader is the fastest, and there is nothing to load for it. */
export const loadCodeReader = async (): Promise<ReadCode> => {
  const { BarcodeDetector } = window
  const formats = await BarcodeDetector?.getSupportedFormats()
  if (!BarcodeDetector || !formats?.includes('qr_code'))
    return (await import('./readCode')).readCode
  const detector = new BarcodeDetector()
  return async video => (await detector.detect(video))[0]?.rawValue
}
