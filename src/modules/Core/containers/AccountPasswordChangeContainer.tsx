/*
 * Changes the password and leads to a success or a failure page. The form shows a wrong old
 * password itself; other failures navigate away, and the passwords are handed to the owner of
 * `refused` so that the form can be filled again on return. On mounting, the form takes them over
 * and clears them there. If the user has left before the answer, a failure is told through
 * `tellUnsaved` and nothing navigates.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { is, literal, object } from 'valibot'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { changePassword } from '../actions/changePassword'
import {
  AccountPasswordChange,
  type Passwords,
} from '../components/AccountPasswordChange/AccountPasswordChange'
import { pagePaths } from '../config/pagePaths'
import { tellUnsaved } from '../context/tellUnsaved'

/**
 * Matches only this exact `Detail`; further fields in the body do no harm, as `object` ignores
 * keys it does not know.
 */
const WrongPassword = object({ Detail: literal('Old Password is not valid') })

interface AccountPasswordChangeContainerProps {
  /** What the back end did not take, for another attempt. */
  refused: Passwords | undefined
  setRefused: (passwords?: Passwords) => void
}

/** Whether the form asks for the current password. */
const getChangePasswordConfiguration = () =>
  getBrandConfig({ default: { currentPassword: true }, rudozuzer: { currentPassword: false } })

export const AccountPasswordChangeContainer = ({
  refused,
  setRefused,
}: AccountPasswordChangeContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const { currentPassword: isOldPasswordAsked } = getChangePasswordConfiguration()

  useLostAnswer(useRunning(changePassword).length > 0, { isRepeatable: true })

  // From here on the form alone knows them: whoever leaves it leaves no passwords behind.
  useEffect(() => setRefused(), [setRefused])

  const change = async (passwords: Passwords) => {
    // The path at the time of sending, compared below with the one at the time of the answer.
    const { pathname } = appHistory.location
    const { password, currentPassword: typed } = passwords
    const send = (old_password?: string) => dispatch(changePassword({ password, old_password }))
    // Typed blanks are dropped at first: ' abc ' is sent as 'abc', and only if that is refused as
    // the wrong password is ' abc ' sent as typed. Where the form does not ask for the old
    // password, none is sent.
    let result = await send(isOldPasswordAsked ? typed.trim() : undefined)
    // Only who was a guest before has one that begins or ends with a blank.
    if (typed !== typed.trim() && is(WrongPassword, result.responseData)) result = await send(typed)
    const { ok, mayHaveArrived, responseData } = result
    if (appHistory.location.pathname !== pathname) {
      if (!ok) tellUnsaved(result)
      return
    }
    // Stays on the form, so that the old password can be corrected. If an answer was lost on the
    // way, the old password may be wrong because the change has already worked.
    if (!ok && is(WrongPassword, responseData)) {
      return mayHaveArrived
        ? 'Ref: Old password may have changed'
        : 'Ref: Old password does not match'
    }
    // Replaces the form in the history, so that going back does not lead to it again; a failure is
    // pushed instead, which keeps the form one step back.
    if (ok) appHistory.replace(pagePaths.AccountPasswordChangeSuccess)
    else {
      // Has to be stored outside this component, whose own state is lost with the navigation that
      // follows.
      setRefused(passwords)
      appHistory.push(pagePaths.AccountPasswordChangeFailure, { mayHaveArrived })
    }
  }

  return (
    <AccountPasswordChange
      typed={refused}
      isOldPasswordAsked={isOldPasswordAsked}
      changePassword={change}
    />
  )
}
