/*
 * Shows the download button on legal documents by default and hides it for rudozuzer.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

export const legalDocumentsConfig = () =>
  getBrandConfig({
    default: { shouldDisplayDownloadButton: true },
    rudozuzer: { shouldDisplayDownloadButton: false },
  })
