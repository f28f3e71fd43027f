import { getRefreshToken } from './getRefreshToken'
import { isLoggedIn } from './isLoggedIn'

/** Whether somebody has signed in here and not left, even if the access token must be renewed first. */
export const hasSession = () => isLoggedIn() || getRefreshToken() !== null
