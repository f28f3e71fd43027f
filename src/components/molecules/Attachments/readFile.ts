import { encodeBase64 } from '@/helpers/encoding/encodeBase64'

/** The whole file as a data URL. */
export const readFile = async (file: File) =>
  `data:${file.type || 'application/octet-stream'};base64,${await encodeBase64(file)}`
