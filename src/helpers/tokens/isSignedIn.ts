import { getRefreshToken } from './getRefreshToken'
import { isLoggedIn } from './isLoggedIn'

/** Whether somebody has signed in here and not left, even if the sign-in must be renewed first. */
export const isSignedIn = () => isLoggedIn() || getRefreshToken() !== null
