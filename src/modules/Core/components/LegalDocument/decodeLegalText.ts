import { decodeBase64 } from '@/helpers/base64/decodeBase64'

const readBase64 = (text: string) => {
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(decodeBase64(text))
  } catch {
    return text
  }
}

/** The back end writes HTML as it is, with its characters as entities, or in Base64. */
export const decodeLegalText = (text: string) => {
  const reader = document.createElement('span')
  return readBase64(text).replace(/&#?\w+;/g, entity => {
    reader.innerHTML = entity
    return reader.textContent
  })
}
