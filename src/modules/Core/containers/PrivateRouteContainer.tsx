/*
 * Decides whether private children can be shown, from the user in the store, the session and the
 * state of reading the user. If that reading has failed, the failure screen with its ways out
 * takes the place of the route.
 */
import type { ReactNode } from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { LoadingFailed } from '@/components/templates/Loadable/LoadingFailed'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { PrivateRoute } from '../components/PrivateRoute/PrivateRoute'
import { useKnownUser } from './useKnownUser'

const selectUser = ({ Core: { access, user } }: RootState) => ({
  isGuest: Boolean(user.isGuest),
  termsOfUse: access.termsOfUseToAcknowledge,
  privacyPolicy: access.privacyPolicyToAcknowledge,
  contractId: user.contract?.id,
  shouldSelectSite: Boolean(access.shouldSelectSiteContext),
})

export const PrivateRouteContainer = ({ children }: { children: ReactNode }) => {
  // `selectUser` builds a new object on each run; without `shallowEqual` every change of the store
  // would count as a change here.
  const user = useSelector(selectUser, shallowEqual)
  const { isMissing, hasFailed, ...waysOut } = useKnownUser()
  if (hasFailed) return <LoadingFailed {...waysOut} />
  return (
    <PrivateRoute user={{ ...user, isLoggedIn: hasSession() }} isLoading={isMissing}>
      {children}
    </PrivateRoute>
  )
}
