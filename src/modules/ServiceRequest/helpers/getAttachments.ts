import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import { encodeBase64 } from '@/helpers/encoding/encodeBase64'
import { loadImage } from '@/helpers/images/loadImage'
import { toFileWithData } from '@/helpers/images/toFileWithData'
import type { AttachmentRef, AttachmentUpload } from '../types/Attachment'

/** The markup of a drawing has to become a file's content again. */
const toBase64 = (content: string) =>
  content.includes('<') ? encodeBase64(new Blob([content])) : content

const getAttachment = async (file: AttachmentRef | AttachmentUpload) => {
  const content = 'id' in file ? await loadImage(file.id) : file.content
  return content ? [await toFileWithData(await toBase64(content), file.fileName)] : []
}

/** Reads the files of a request or a message; one that can't be read costs none of the others. */
export const getAttachments = async (
  files: (AttachmentRef | AttachmentUpload)[],
): Promise<AttachedFile[]> => {
  const attachments = await Promise.allSettled(files.map(getAttachment))
  return attachments.flatMap(result => (result.status === 'fulfilled' ? result.value : []))
}
