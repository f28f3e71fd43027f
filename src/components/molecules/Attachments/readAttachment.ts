/*
 * Reads a file into an attachment with its data URL, naming a general binary type if the file has
 * none; a failed encoding rejects.
 */
import { encodeBase64 } from '@/helpers/encoding/encodeBase64'
import type { AttachedFile } from './AttachedFile'

export const readAttachment = async (file: File): Promise<AttachedFile> => ({
  file,
  data: `data:${file.type || 'application/octet-stream'};base64,${await encodeBase64(file)}`,
})
