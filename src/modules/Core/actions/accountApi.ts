import { createApi } from '@/helpers/fetch/createApi'
import { settings } from '@/helpers/settings/settings'

/** The account service, which looks after forgotten passwords. */
export const accountApi = createApi(settings.DSP_API_HOST, {
  headers: { 'ocp-apim-subscription-key': settings.DSP_SUBSCRIPTION_KEY },
})
