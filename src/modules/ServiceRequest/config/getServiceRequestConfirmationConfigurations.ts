/*
 * Decides whether the category has a part in confirming a request: for rudozuzer it does
 * regardless of the setup, otherwise by a setup option. Where it has none, ConfirmContainer also
 * sends the request without it.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'

export const getServiceRequestConfirmationConfigurations = (setupOptions: SetupOptions) =>
  getBrandConfig({
    default: {
      displayCategory: readSetupOption('DisplayCategorizationField', setupOptions).isActive,
    },
    rudozuzer: { displayCategory: true },
  })
