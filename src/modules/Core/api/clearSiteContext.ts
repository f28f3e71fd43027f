import { kept } from '../actions/kept'

/** Kept at once: who comes back in the middle of a change must not find the site that was left. */
export const clearSiteContext = () => kept({ type: 'CLEAR_SITE_CONTEXT' })
