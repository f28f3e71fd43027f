/*
 * Sets out a tunnel of two steps, a start page and then a location page, and hands it to the
 * shared Tunnel component, which begins at "start" and exits to the home page.
 */
import { Tunnel } from '@/components/organisms/Tunnel/Tunnel'
import type { TunnelStep } from '@/components/organisms/Tunnel/TunnelStep'
import { pagePaths } from '../../config/pagePaths'
import { AccountOnboardingLocationContainer } from '../../containers/AccountOnboardingLocationContainer'
import { AccountStartPageContainer } from '../../containers/AccountStartPageContainer'

const steps: TunnelStep[] = [
  {
    id: 'start',
    path: `${pagePaths.Onboarding}/start`,
    // Has to name the id of an entry in this list.
    getNextStepId: () => 'location',
    render: goToNext => <AccountStartPageContainer goToNext={goToNext} />,
  },
  {
    id: 'location',
    path: pagePaths.OnboardingLocation,
    // Takes no goToNext, unlike the start page, and names no next step.
    render: () => <AccountOnboardingLocationContainer />,
  },
]

/** The way of a new user to their first site, and with it to a contract. */
export const OnboardingTunnel = () => (
  <Tunnel steps={steps} startStepId="start" exitToPath={pagePaths.Home} hideStepper />
)
