import { decodeBase64 } from '@/helpers/encoding/decodeBase64'
import { decodeEntities } from '@/helpers/html/decodeEntities'

const readBase64 = (text: string) => {
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(decodeBase64(text))
  } catch {
    return text
  }
}

/** The back end writes HTML as it is, with its characters as entities, or in Base64. */
export const decodeLegalText = (text: string) => decodeEntities(readBase64(text))
