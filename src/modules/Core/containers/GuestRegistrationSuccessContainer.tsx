import { useSelector } from 'react-redux'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useRunning } from '@/helpers/fetch/useRunning'
import { homePath } from '@/helpers/navigation/homePath'
import type { RootState } from '@/helpers/store/types'
import { login } from '../actions/login'
import { GuestRegistrationSuccess } from '../components/GuestRegistrationSuccess/GuestRegistrationSuccess'
import { getOrigin } from '../helpers/getOrigin'

/** The former guest arrives here while the login with the new account is under way. */
const GuestRegistrationSuccessContainer = () => {
  const isLoggingIn = useRunning(login).length > 0
  const isGuest = useSelector(({ Core }: RootState) => Core.user.isGuest)
  if (isLoggingIn) return <LoadingPage />
  // Until the account is activated, the page before would only ask for a registration again.
  return <GuestRegistrationSuccess nextPath={isGuest ? homePath : getOrigin()} />
}

export default GuestRegistrationSuccessContainer
