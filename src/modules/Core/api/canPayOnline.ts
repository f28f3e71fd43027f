import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import { settings } from '@/helpers/settings/settings'
import { getSetupOptions } from './getSetupOptions'

/** Whether orders at the active site can be paid on the page of the payment service. */
export const canPayOnline = () =>
  settings.USE_PAYMENT_MODULE === 'true' &&
  readSetupOptionFromList('merchant', getSetupOptions('Retail', 'serviceType')).isActive
