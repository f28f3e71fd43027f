import { useEffect } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { Redirect } from 'wouter'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { clearErrors } from '../actions/clearErrors'
import { convertGuestToRegisteredUsers } from '../actions/convertGuestToRegisteredUsers'
import { loginWithPassword } from '../actions/loginWithPassword'
import { GuestRegistrationForm } from '../components/GuestRegistrationForm/GuestRegistrationForm'
import { pagePaths } from '../config/pagePaths'
import { getLoginError } from '../helpers/getLoginError'
import { getOrigin, getOriginState } from '../helpers/getOrigin'
import type { NewUser } from '../types/NewUser'

const GuestRegistrationFormContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const isGuest = useSelector(({ Core }: RootState) => Core.user.isGuest)
  const refusal = useSelector(({ Core }: RootState) => Core.errors.convertingGuestToRegisteredUser)
  const isRegistering = useRunning(convertGuestToRegisteredUsers).length > 0

  useEffect(
    () => () => {
      dispatch(clearErrors)
    },
    [dispatch],
  )

  const register = async (user: NewUser) => {
    const { context, user: guest } = getState().Core
    const place = { siteId: context.site?.id, contractId: guest.contract?.id }
    const { ok, responseStatus } = await dispatch(
      convertGuestToRegisteredUsers({ ...user, ...place }),
    )
    if (!ok) return getLoginError(responseStatus)
    // The account is there, whether or not this login succeeds.
    dispatch(loginWithPassword(user.email, user.password))
    appHistory.replace(pagePaths.GuestRegistrationSuccess, appHistory.location.state)
  }

  const login = async (username: string, password: string) => {
    const { ok, responseStatus } = await dispatch(loginWithPassword(username, password))
    return ok ? undefined : getLoginError(responseStatus)
  }

  // Also the way on after a login.
  if (!isGuest) return <Redirect to={getOrigin()} state={getOriginState()} replace />
  return (
    <GuestRegistrationForm
      origin={getOrigin().split('?')[0] ?? ''}
      register={register}
      isRegistering={isRegistering}
      refusal={refusal}
      login={login}
    />
  )
}

export default GuestRegistrationFormContainer
