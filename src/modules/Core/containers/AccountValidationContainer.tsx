/*
 * Reads session, user and query parameters and shows the page once the user is known. Without a
 * session it redirects to the home page; until the user's data are there, `Loadable` stands in
 * with the state of the fetch.
 */
import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { Loadable } from '@/components/templates/Loadable/Loadable'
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
  const user = useSelector(({ Core }: RootState) => Core.user)
  const { isMissing, ...fetching } = useKnownUser()
  // Decides the wording only: somebody sent here from the login gets the welcome variant.
  const { redirectedFrom } = useQueryParams()

  if (!isWithUser) return <Redirect to={pagePaths.Home} replace />
  // The store has a user object even before its data are fetched, so `isMissing` has to hold it
  // back. A missing name leaves no stray blank: 'Ada' without a last name gives 'Ada ', trimmed to
  // 'Ada'.
  return (
    <Loadable data={isMissing ? undefined : user} {...fetching}>
      {({ firstName = '', lastName = '' }) => (
        <AccountValidation
          userFullName={`${firstName} ${lastName}`.trim()}
          isWelcome={redirectedFrom === REDIRECTED_FROM.LOGIN}
        />
      )}
    </Loadable>
  )
}

export default AccountValidationContainer
