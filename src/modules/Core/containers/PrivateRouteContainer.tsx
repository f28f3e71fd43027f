import type { ReactNode } from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { LoadingFailed } from '@/components/templates/Loadable/LoadingFailed'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { PrivateRoute } from '../components/PrivateRoute/PrivateRoute'
import { useKnownUser } from './useKnownUser'
import { useTokenRefresh } from './useTokenRefresh'

const selectUser = ({ Core: { access, user } }: RootState) => ({
  isGuest: Boolean(user.isGuest),
  termsOfUse: access.termsOfUseToAcknowledge,
  privacyPolicy: access.privacyPolicyToAcknowledge,
  contractId: user.contract?.id,
  shouldSelectSite: Boolean(access.shouldSelectSiteContext),
})

export const PrivateRouteContainer = ({ children }: { children: ReactNode }) => {
  const refresh = useTokenRefresh()
  const isContextLoading = useSelector(({ Core }: RootState) => Boolean(Core.locks.getUserContext))
  const user = useSelector(selectUser, shallowEqual)
  const { isMissing, ...context } = useKnownUser()
  if (refresh.hasFailed) return <LoadingFailed onRetry={refresh.onRetry} />
  if (context.hasFailed) return <LoadingFailed onRetry={context.onRetry} />
  return (
    <PrivateRoute
      user={{ ...user, isLoggedIn: hasSession() }}
      isLoading={refresh.isWaiting || isContextLoading || isMissing}
    >
      {children}
    </PrivateRoute>
  )
}
