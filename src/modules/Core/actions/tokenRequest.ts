import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApi } from '@/helpers/fetch/createApi'

// The token service refuses the gateway's own header.
const tokenApi = createApi(apiSettings.apiBaseUrl, { headers: {} })

export const tokenRequest = tokenApi('POST', '/v2/oauth/token', 'application/x-www-form-urlencoded')
