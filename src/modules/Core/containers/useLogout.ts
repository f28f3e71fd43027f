import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { logout } from '../actions/logout'
import { pagePaths } from '../config/pagePaths'

/** Signs the user out and begins anew: the next one must not end up on this page. */
export const useLogout = () => {
  const dispatch = useDispatch<AppDispatch>()
  // On a phone it takes a moment.
  const [isLeaving, setIsLeaving] = useState(false)
  const leave = async () => {
    setIsLeaving(true)
    await dispatch(logout())
    appHistory.replace(pagePaths.Home)
  }
  return { isLeaving, leave }
}
