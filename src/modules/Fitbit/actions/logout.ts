import { kept } from './kept'

/** Drops the link to the food log's account; the user stays signed in to the app. */
export const logout = () => kept({ type: 'FITBIT_LOGOUT' })
