import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { LoadingFailed } from '@/components/templates/Loadable/LoadingFailed'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { AccountValidation } from '../components/AccountValidation/AccountValidation'
import { pagePaths } from '../config/pagePaths'
import { REDIRECTED_FROM } from '../config/redirectedFrom'
import { useKnownUser } from './useKnownUser'

/** Welcomes somebody whose old account has been moved. */
const AccountValidationContainer = () => {
  const isWithUser = useSelector(hasSession)
  const { firstName = '', lastName = '' } = useSelector(({ Core }: RootState) => Core.user)
  const { isMissing, hasFailed, load } = useKnownUser()
  const { redirectedFrom } = useQueryParams()

  if (!isWithUser) return <Redirect to={pagePaths.Home} replace />
  if (isMissing) return hasFailed ? <LoadingFailed onRetry={load} /> : <LoadingPage />
  return (
    <AccountValidation
      userFullName={`${firstName} ${lastName}`.trim()}
      isWelcome={redirectedFrom === REDIRECTED_FROM.LOGIN}
    />
  )
}

export default AccountValidationContainer
