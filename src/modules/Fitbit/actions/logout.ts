import type { AppAction } from '@/helpers/store/types'

/** Drops the link to the food log's account; the user stays signed in to the app. */
export const logout = (): AppAction => ({ type: 'FITBIT_LOGOUT' })
