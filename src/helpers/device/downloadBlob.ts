import { device } from './device'

/** Gives the user a file that the app has made. */
export const downloadBlob = (data: BlobPart, fileName: string, contentType: string) =>
  device.shareFile(new File([data], fileName, { type: contentType }))
