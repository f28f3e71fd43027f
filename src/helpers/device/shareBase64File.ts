import { decodeBase64 } from '@/helpers/encoding/decodeBase64'
import { device } from './device'

/** How the content of a file begins, in Base64. */
const signatures = [
  ['JVBERi0', 'application/pdf'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpeg'],
  // "<!DOCTYPE ", "<html", or a line break before either.
  ['PCFET0NUWVBFI', 'text/html'],
  ['PGh0bWw', 'text/html'],
  ['DQo', 'text/html'],
] as const

/** Offers a file of the back end to the user. What its data URL says of the type is not trusted. */
export const shareBase64File = async (content: string, fileName: string) => {
  const [first = '', second] = content.split(',')
  const data = (second ?? first).trim()
  const [, type = 'application/octet-stream'] =
    signatures.find(([start]) => data.startsWith(start)) ?? []
  try {
    await device.shareFile(new File([decodeBase64(data)], fileName, { type }))
  } catch (error) {
    console.error(error)
  }
}
