/*
 * Builds the plain action that carries a user name to the store.
 */
import type { CoreAction } from '../types/CoreAction'

export const setUsername = (username: string): CoreAction => ({ type: 'USERNAME_SET', username })
