import type { AppAction } from '@/helpers/store/types'

/** The user knows of the change of their site. */
export const clearSiteIdBeforeChange = (): AppAction => ({ type: 'CLEAR_SITE_ID_BEFORE_CHANGE' })
