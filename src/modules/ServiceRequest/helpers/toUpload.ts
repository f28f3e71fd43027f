import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import type { AttachmentUpload } from '../types/Attachment'

/** An attached file as the back end takes it: without the header of its data URL. */
export const toUpload = ({ file, data }: AttachedFile): AttachmentUpload => ({
  fileName: file.name,
  content: data.slice(data.indexOf(',') + 1),
})
