import { getStoredExpiry, hasTimeLeft } from './storedExpiry'

/** Offline nobody is signed out, however old the token is. */
export const isLoggedIn = () =>
  navigator.onLine ? hasTimeLeft() : !Number.isNaN(getStoredExpiry())
