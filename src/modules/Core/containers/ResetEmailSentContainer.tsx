/*
 * Passes the page the address the last reset mail went to, undefined if none is stored, and a
 * callback that sends a mail to the address the page hands it.
 */
import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { sendForbiddenEmail } from '../actions/sendForbiddenEmail'
import { ResetEmailSent } from '../components/ResetEmailSent/ResetEmailSent'

const ResetEmailSentContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const email = useSelector(({ Core }: RootState) => Core.forgottenMail?.email)
  return (
    <ResetEmailSent
      email={email}
      dispatchSendForbiddenEmail={recipient => dispatch(sendForbiddenEmail(recipient))}
    />
  )
}

export default ResetEmailSentContainer
