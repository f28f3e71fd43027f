import { encodeBase64 } from '@/helpers/encoding/encodeBase64'

const readings = new WeakMap<File, Promise<string>>()

/** The whole file as a data URL. It is read once, whatever pages come and go: one from a cloud takes seconds. */
export const readFile = (file: File) => {
  const type = file.type || 'application/octet-stream'
  const reading =
    readings.get(file) ?? encodeBase64(file).then(content => `data:${type};base64,${content}`)
  readings.set(file, reading)
  return reading
}
