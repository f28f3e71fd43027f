/*
 * Renders the pages and runs the hooks that last as long as the app, each with the props it needs.
 * `errors` goes to both the redirect and the pages; site, contact, contract and language are
 * gathered in `user`.
 */
import equal from 'fast-deep-equal'
import { memo, useEffect, useSyncExternalStore } from 'react'
import { FrameContext } from '@/components/templates/DefaultPage/FrameContext'
import { toLocale } from '@/helpers/dates/toLocale'
import { device } from '@/helpers/device/device'
import { followTexts, getSpokenLanguage } from '@/helpers/languages/texts'
import { ErrorBoundaryContainer } from '../../containers/ErrorBoundaryContainer'
import type { Site } from '../../types/Site'
import type { SiteService } from '../../types/SiteService'
import type { Contract } from '../../types/UserContext'
import { Pages } from './Pages'
import { useErrorRedirect } from './useErrorRedirect'
import { useExperienceAnalytics } from './useExperienceAnalytics'
import { useFetchAhead } from './useFetchAhead'
import { useNativeAppEvents } from './useNativeAppEvents'
import { useOpenOrders } from './useOpenOrders'
import { type RegisterPushNotification, usePushNotifications } from './usePushNotifications'
import { useTrackSiteVisit } from './useTrackSiteVisit'
import { useUserElsewhere } from './useUserElsewhere'

interface AppProps {
  /** Of the start-up. */
  errors: string[]
  site: Site | null
  contactId?: string
  contract: Contract | null
  services: SiteService[]
  language: string
  /**
   * The deep comparison in `memo` takes functions as equal only if they are the same one, so a new
   * function here causes a render.
   */
  registerPushNotification: RegisterPushNotification
}

/** The pages, and what goes on beside them as long as the app is open. */
export const App = memo(({ errors, services, registerPushNotification, ...user }: AppProps) => {
  useNativeAppEvents()
  useUserElsewhere()
  useExperienceAnalytics()
  useErrorRedirect(errors)
  useTrackSiteVisit(user)
  // Runs after the first render is in the document, so the splash screen does not give way to an
  // empty page.
  useEffect(() => {
    device.hideSplashScreen()
  }, [])
  // Renders again when the spoken language changes, even if `language` stays the same.
  const spoken = useSyncExternalStore(followTexts, () => getSpokenLanguage(user.language))
  useEffect(() => {
    document.documentElement.lang = toLocale(spoken)
  }, [spoken])
  useFetchAhead(services)
  useOpenOrders(user.contactId)
  usePushNotifications(registerPushNotification, user.contactId)

  return (
    <ErrorBoundaryContainer>
      <FrameContext value={false}>
        <Pages errors={errors} />
      </FrameContext>
    </ErrorBoundaryContainer>
  )
}, equal)
