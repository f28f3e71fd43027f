/*
 * Gives the form for a forgotten password a callback that dispatches the sending of the mail and
 * passes on what the dispatch returns.
 */
import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/helpers/store/types'
import { sendForbiddenEmail } from '../actions/sendForbiddenEmail'
import { PasswordForgotten } from '../components/PasswordForgotten/PasswordForgotten'

const PasswordForgottenContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  return (
    <PasswordForgotten
      dispatchSendForbiddenEmail={recipient => dispatch(sendForbiddenEmail(recipient))}
    />
  )
}

export default PasswordForgottenContainer
