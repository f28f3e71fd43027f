import { connect } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { isLoggedIn } from './isLoggedIn'

/** Gives a page the user, who may be a guest, and whether the sign-in still holds. */
export const withUser = connect(
  ({ Core: { user } }: RootState) => ({ user, isGuest: user.isGuest, isLoggedIn: isLoggedIn() }),
  {},
)
