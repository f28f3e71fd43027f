import { useSelector } from 'react-redux'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import type { RootState } from '@/helpers/store/types'
import { GuestRegistrationSuccess } from '../components/GuestRegistrationSuccess/GuestRegistrationSuccess'

/** The former guest arrives here while the login with the new account is under way. */
const GuestRegistrationSuccessContainer = () => {
  const isLoggingIn = useSelector(({ Core }: RootState) => Core.locks.loggingIn)
  return isLoggingIn ? <LoadingPage /> : <GuestRegistrationSuccess />
}

export default GuestRegistrationSuccessContainer
