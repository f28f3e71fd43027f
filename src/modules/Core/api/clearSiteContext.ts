import type { CoreAction } from '../types/CoreAction'

export const clearSiteContext = (): CoreAction => ({ type: 'CLEAR_SITE_CONTEXT' })
