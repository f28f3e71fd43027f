import type { AppAction } from '@/helpers/store/types'

/** A link has led to a site, which the user is to be told. */
export const setSiteChanged = (): AppAction => ({ type: 'SITE_CHANGED' })

export const setSiteModalClosed = (): AppAction => ({ type: 'SITE_CHANGE_MODAL_CLOSED' })
