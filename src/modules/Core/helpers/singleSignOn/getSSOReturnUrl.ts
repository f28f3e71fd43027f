import { pagePaths } from '../../config/pagePaths'

/** Where the identity provider's users come back to the app. */
export const getSSOReturnUrl = (username: string, geocode: string) =>
  `${pagePaths.Idp}?${new URLSearchParams({ username, geocode })}`
