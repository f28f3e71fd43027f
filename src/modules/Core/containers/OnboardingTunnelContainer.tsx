import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { OnboardingTunnel } from '../components/OnboardingTunnel/OnboardingTunnel'
import { pagePaths } from '../config/pagePaths'

/** Only somebody known to have no contract is asked for a site; whoever is not known yet, is read first. */
const OnboardingTunnelContainer = () => {
  const isKnown = useSelector(
    ({ Core }: RootState) => hasSession() && Core.user.contactId !== undefined,
  )
  return isKnown ? <OnboardingTunnel /> : <Redirect to={pagePaths.Home} replace />
}

export default OnboardingTunnelContainer
