import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config/pagePaths'

/** Whoever has registered there comes back to this page. */
export const openGuestRegistration = () =>
  appHistory.push(pagePaths.GuestRegistration, { from: appHistory.location })
