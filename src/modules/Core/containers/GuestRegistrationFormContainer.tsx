/*
 * Turns a guest into a registered user, or logs in somebody who already has an account. Both
 * callbacks return an error for the form or nothing. Leaving the page hangs mostly on `isGuest`:
 * once a login has made it false, the render redirects, either to the success page or back to
 * where the guest came from. Only a confirmed registration navigates by itself, without waiting
 * for the login.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { Redirect } from 'wouter'
import { unanswered } from '@/helpers/fetch/unanswered'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { clearErrors } from '../actions/clearErrors'
import {
  convertGuestToRegisteredUsers,
  getRegistration,
} from '../actions/convertGuestToRegisteredUsers'
import { loginWithPassword } from '../actions/loginWithPassword'
import { GuestRegistrationForm } from '../components/GuestRegistrationForm/GuestRegistrationForm'
import { pagePaths } from '../config/pagePaths'
import { getLoginError } from '../helpers/getLoginError'
import { getOrigin, getOriginState } from '../helpers/getOrigin'
import type { NewUser } from '../types/NewUser'

const GuestRegistrationFormContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  // Gives `register` the store as it is on submitting, not as it was on rendering.
  const { getState } = useStore<RootState>()
  const { isGuest, username } = useSelector(({ Core }: RootState) => Core.user)
  const refusal = useSelector(({ Core }: RootState) => Core.errors.convertingGuestToRegisteredUser)
  const isRegistering = useRunning(convertGuestToRegisteredUsers).length > 0

  // The refusal lives in the store, so it is cleared on leaving; otherwise the next visit would
  // start with it.
  useEffect(
    () => () => {
      dispatch(clearErrors)
    },
    [dispatch],
  )

  const register = async (user: NewUser) => {
    const { context, user: guest } = getState().Core
    // The new account takes over the guest's site and contract; either may be undefined.
    const place = { siteId: context.site?.id, contractId: guest.contract?.id }
    const { ok, responseStatus, mayHaveArrived } = await dispatch(
      convertGuestToRegisteredUsers({ ...user, ...place }),
    )
    // Checked before `ok`, because a lost answer is no refusal: trying the login shows whether the
    // account was made. If that fails too, the outcome stays 'unclear'.
    if (mayHaveArrived) {
      // Where only the answer was lost, this works, and ends this page.
      const answer = await dispatch(loginWithPassword(user.email, user.password))
      return answer.ok ? undefined : 'unclear'
    }
    if (!ok) return getLoginError(responseStatus)
    // The account is there, whether or not this login succeeds.
    dispatch(loginWithPassword(user.email, user.password))
    // Hands on the location state, so that the success page still knows where the guest came from.
    appHistory.replace(pagePaths.GuestRegistrationSuccess, appHistory.location.state)
  }

  const login = async (username: string, password: string) => {
    const { ok, responseStatus } = await dispatch(loginWithPassword(username, password))
    return ok ? undefined : getLoginError(responseStatus)
  }

  // The account was made by a try without an answer.
  if (!isGuest && unanswered.has(getRegistration(username))) {
    // The state is passed on here as well, for the way back from the success page.
    const { state } = appHistory.location
    return <Redirect to={pagePaths.GuestRegistrationSuccess} state={state} replace />
  }
  // Also the way on after a login.
  if (!isGuest) return <Redirect to={getOrigin()} state={getOriginState()} replace />
  // The form gets the origin without its query: '/stamps?card=7' becomes '/stamps'. `split` yields
  // at least one element, so the fallback is there for the type only.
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
