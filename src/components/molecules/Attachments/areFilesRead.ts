import type { AttachedFile } from './AttachedFile'

/** What is sent before would go without some of them. */
export const areFilesRead = (attachments: AttachedFile[]) =>
  attachments.every(({ data }) => data !== '')
