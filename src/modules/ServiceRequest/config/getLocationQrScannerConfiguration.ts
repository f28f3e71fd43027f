/*
 * Decides whether the QR code of a location can be scanned: for rudozuzer it can whatever the
 * setup says, otherwise the setup option of the same name has to be active.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'

export const getLocationQrScannerConfiguration = (setupOptions: SetupOptions) =>
  getBrandConfig({
    default: { canScanLocationQr: readSetupOption('canScanLocationQr', setupOptions).isActive },
    rudozuzer: { canScanLocationQr: true },
  })
