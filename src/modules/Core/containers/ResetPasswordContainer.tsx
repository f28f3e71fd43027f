import { useDispatch } from 'react-redux'
import { useParams } from 'wouter'
import { decodePart } from '@/helpers/navigation/decodePart'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch } from '@/helpers/store/types'
import { resetEmail } from '../actions/resetEmail'
import { ResetPassword } from '../components/ResetPassword/ResetPassword'

/** What the link of the mail leads to. The back end wants its parts encoded, also in a body. */
const ResetPasswordContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { id = '' } = useParams()
  const { code = '' } = useQueryParams()
  return (
    <ResetPassword
      dispatchResetPassword={password =>
        dispatch(
          resetEmail({
            id: encodeURIComponent(decodePart(id)),
            securityCode: encodeURIComponent(code),
            password,
          }),
        )
      }
    />
  )
}

export default ResetPasswordContainer
