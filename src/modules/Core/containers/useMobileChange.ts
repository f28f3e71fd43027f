/*
 * Sends the new number and resolves to a text key if the page has a failure to show, otherwise to
 * undefined. When it is unclear whether the change got through, it reads the user context back and
 * compares the numbers before calling it a failure.
 */
import { useDispatch } from 'react-redux'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { getUserContext } from '../api/getUserContext'
import { updateUserContext } from '../api/updateUserContext'
import { tellUnsaved } from '../components/AccountPage/tellUnsaved'

/** Changes the user's mobile number; the page gets to know why that has failed, if it is still open. */
export const useMobileChange = () => {
  const dispatch = useDispatch<AppDispatch>()
  return async (mobile: string) => {
    const { pathname } = appHistory.location
    const result = await dispatch(updateUserContext({ mobile }))
    const { ok, mayHaveArrived } = result
    if (ok) return
    if (mayHaveArrived) {
      const context = await dispatch(getUserContext())
      if (context.ok && context.responseData?.mobile === mobile) return
    }
    // The path from before the call shows whether the user has moved on. If so, `tellUnsaved`
    // reports the failure, and the caller gets undefined, just as after a success.
    if (appHistory.location.pathname !== pathname) tellUnsaved(result)
    else return mayHaveArrived ? 'Ref: No answer' : getFailureText('Ref: Error message')
  }
}
