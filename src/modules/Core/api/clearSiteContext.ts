import { persistLocallyUserSpecific } from '../config/persistence'
import type { CoreAction } from '../types/CoreAction'

/** Kept at once: who comes back in the middle of a change must not find the site that was left. */
export const clearSiteContext = (): CoreAction => ({
  type: 'CLEAR_SITE_CONTEXT',
  persistLocally: persistLocallyUserSpecific,
})
