import { getStoredExpiry, hasTimeLeft } from './storedExpiry'

/** Whether the access token holds. Offline nobody is signed out, however old it is. */
export const isLoggedIn = () =>
  navigator.onLine ? hasTimeLeft() : !Number.isNaN(getStoredExpiry())
