import { clear } from 'idb-keyval'
import type { ComponentType } from 'react'
import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { AppCache } from '@/helpers/cache/AppCache'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { loadTexts } from '@/helpers/languages/texts'
import { appHistory } from '@/helpers/navigation/appHistory'
import { askForReport } from '@/helpers/persistence/askForReport'
import { localState } from '@/helpers/persistence/localState'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction } from '@/helpers/store/types'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { getSampleCore, type SampleSite } from './getSampleCore'
import '@/components/styles/global.css'

interface SiteEntered {
  type: 'SITE_ENTERED'
  site: string
}

declare module '@/helpers/store/types' {
  interface Actions {
    Test: SiteEntered
  }
}

/** What the last test has done is not for the next one. */
const forgetKept = async () => {
  await askForReport()
  await clear(localState)
}

/**
 * For tests: opens a page of a module, as somebody who has signed in at a site. A module that asks
 * for the options of its service gets a site with `services: [{ name: 'Event', setupOptions }]`.
 */
export const openModule = async (Module: ComponentType, path: string, site?: SampleSite) => {
  await Promise.all([forgetKept(), AppCache.flush(), loadTexts('en-US'), onDemandNavBar.load()])
  saveTokens({ access_token: fakeToken(3600) })
  provideFakeCore({
    coreReducer: (state = getSampleCore(site), action: AppAction) =>
      action.type === 'SITE_ENTERED' ? getSampleCore({ ...site, site: action.site }) : state,
  })
  configureStore()
  // An entry of its own: what is remembered for the way back belongs to the last test.
  appHistory.push(path)
  const page = await renderWithStore(<Module />)
  return { ...page, enterSite: (site: string) => store.dispatch({ type: 'SITE_ENTERED', site }) }
}
