import type { ComponentType } from 'react'
import { AppCache } from '@/helpers/cache/AppCache'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { loadTexts } from '@/helpers/languages/texts'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction } from '@/helpers/store/types'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { getSampleCore, type SampleSite } from './getSampleCore'
import '@/components/styles/global.css'

interface SiteEntered extends AppAction {
  site: string
}

/**
 * For tests: opens a page of a module, as somebody who has signed in at a site. A module that asks
 * for the options of its service gets a site with `services: [{ name: 'Event', setupOptions }]`.
 */
export const openModule = async (Module: ComponentType, path: string, site?: SampleSite) => {
  await Promise.all([AppCache.flush(), loadTexts('en-US')])
  saveTokens({ access_token: fakeToken(3600) })
  provideFakeCore({
    coreReducer: (state = getSampleCore(site), action: AppAction | SiteEntered) =>
      'site' in action ? getSampleCore({ ...site, site: action.site }) : state,
  })
  configureStore()
  appHistory.replace(path)
  const page = await renderWithStore(<Module />)
  return { ...page, enterSite: (site: string) => store.dispatch<SiteEntered>({ type: '', site }) }
}
