// The package's front door leads through all of its formats: three times as much to load.
import BinaryBitmap from '@zxing/library/es2015/core/BinaryBitmap'
import HybridBinarizer from '@zxing/library/es2015/core/common/HybridBinarizer'
import MultiFormatOneDReader from '@zxing/library/es2015/core/oned/MultiFormatOneDReader'
import QRCodeReader from '@zxing/library/es2015/core/qrcode/QRCodeReader'
import RGBLuminanceSource from '@zxing/library/es2015/core/RGBLuminanceSource'
import type { ReadCode } from './loadCodeReader'

const readers = [new QRCodeReader(), new MultiFormatOneDReader()]
const canvas = document.createElement('canvas')
const context = canvas.getContext('2d', { willReadFrequently: true })

const takePicture = (video: HTMLVideoElement) => {
  const { videoWidth: width, videoHeight: height } = video
  if (!context || !width) return
  Object.assign(canvas, { width, height })
  context.drawImage(video, 0, 0)
  const pixels = new Int32Array(context.getImageData(0, 0, width, height).data.buffer)
  return new BinaryBitmap(new HybridBinarizer(new RGBLuminanceSource(pixels, width, height)))
}

/** For browsers that read no codes by themselves. */
export const readCode: ReadCode = async video => {
  const picture = takePicture(video)
  if (!picture) return
  for (const reader of readers) {
    try {
      return reader.decode(picture).getText()
    } catch {
      // There is no code of this kind.
    }
  }
}
