/*
 * Gives the logout button a handler that dispatches the logout first and then pushes the home
 * page, without waiting for anything the dispatch may return.
 */
import { useDispatch } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { logout } from '../actions/logout'
import { LogoutButton } from '../components/LogoutButton/LogoutButton'
import { pagePaths } from '../config/pagePaths'

const LogoutButtonContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const leave = () => {
    dispatch(logout())
    appHistory.push(pagePaths.Home)
  }
  return <LogoutButton logout={leave} />
}

export default LogoutButtonContainer
