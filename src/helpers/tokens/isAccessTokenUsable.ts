/*
 * Needs a stored token with time left, even while offline.
 */
import { hasTimeLeft } from './storedExpiry'

export const isAccessTokenUsable = () =>
  localStorage.getItem('accessToken') !== null && hasTimeLeft()
