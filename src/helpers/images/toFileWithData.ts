import { decodeBase64 } from '@/helpers/encoding/decodeBase64'
import { getOwn } from '@/helpers/records/getOwn'

/** The content type of a file, by the extension of its name. */
const MimeType = {
  png: 'image/png',
  jpg: 'image/jpg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  bmp: 'image/bmp',
  pdf: 'application/pdf',
} as const

/** Makes a file of its base64 content, with or without the header of a data URL. */
export const toFileWithData = async (base64: string, fileName: string) => {
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase()
  const type = getOwn(MimeType, extension) ?? 'application/octet-stream'
  const content = base64.slice(base64.indexOf(',') + 1).trim()
  return {
    file: new File([decodeBase64(content)], fileName, { type }),
    data: `data:${type};base64,${content}`,
  }
}
