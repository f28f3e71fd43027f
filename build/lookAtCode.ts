import { existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, resolve } from 'node:path'

const width = 640
const height = 480

/** A video of one frame, uncompressed: the brightness of each pixel, then the colours, all grey. */
const createFilm = (text: string) => {
  // Node gets the library's CommonJS build, whose names an import doesn't find.
  const require = createRequire(import.meta.url)
  const { BarcodeFormat, QRCodeWriter }: typeof import('@zxing/library') = require('@zxing/library')
  const code = new QRCodeWriter().encode(text, BarcodeFormat.QR_CODE, width, height, new Map())
  const light = Uint8Array.from({ length: width * height }, (_, index) =>
    code.get(index % width, Math.floor(index / width)) ? 16 : 235,
  )
  const colors = new Uint8Array(light.length / 2).fill(128)
  return Buffer.concat([
    Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1\nFRAME\n`),
    light,
    colors,
  ])
}

/** Parameters for a Chromium whose camera sees nothing but the QR code of a text. */
export const lookAtCode = (text: string) => {
  const file = resolve('.cache/films', `${encodeURIComponent(text)}.y4m`)
  if (!existsSync(file)) {
    mkdirSync(dirname(file), { recursive: true })
    // Another browser may just be starting: it must never find half a film.
    const draft = `${file}.${process.pid}`
    writeFileSync(draft, createFilm(text))
    renameSync(draft, file)
  }
  return ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${file}`]
}
