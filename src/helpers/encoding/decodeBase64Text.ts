/*
 * Decodes Base64 to bytes, then reads these as UTF-8, so that a character of several bytes stays
 * whole.
 */
import { decodeBase64 } from './decodeBase64'

export const decodeBase64Text = (content: string) => new TextDecoder().decode(decodeBase64(content))
