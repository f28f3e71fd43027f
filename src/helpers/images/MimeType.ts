/** The content type of a file, by the extension of its name. */
export const MimeType = {
  png: 'image/png',
  jpg: 'image/jpg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  bmp: 'image/bmp',
  pdf: 'application/pdf',
} as const

export type MimeType = (typeof MimeType)[keyof typeof MimeType]
