/*
 * Reads the active site from the store at the moment of the call, so a result that is kept can
 * become outdated.
 */
import { store } from '@/helpers/store/store'

export const getActiveSite = () => store.getState().Core.context.site
