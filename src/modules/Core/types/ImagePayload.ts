export interface ImagePayload {
  id: string
  fileSize?: string
  mimeType?: string
  /** In Base64. */
  content?: string
  fileName?: string
}
