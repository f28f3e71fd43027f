import type { AppAction } from '@/helpers/store/types'

/** Kept at once: who comes back in the middle of a change must not find the site that was left. */
export const clearSiteContext = (): AppAction => ({ type: 'CLEAR_SITE_CONTEXT' })
