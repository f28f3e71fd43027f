import { useDispatch } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { logout } from '../actions/logout'
import { pagePaths } from '../config/pagePaths'

/** Gives what signs the user out and begins anew: the next one must not end up on this page. */
export const useLogout = () => {
  const dispatch = useDispatch<AppDispatch>()
  return async () => {
    await dispatch(logout())
    appHistory.replace(pagePaths.Home)
  }
}
