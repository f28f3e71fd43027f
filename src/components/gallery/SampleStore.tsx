import { type ReactNode, useState } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import type { RootState } from '@/helpers/store/types'
import { getSampleCore, type SampleSite } from './getSampleCore'

interface SampleStoreProps extends SampleSite {
  isSignedIn?: boolean
  children: ReactNode
}

/** A site with its services, and its user, for the bars that frame a page. */
export const SampleStore = ({ isSignedIn = true, children, ...site }: SampleStoreProps) => {
  const [store] = useState(() => {
    if (isSignedIn) signIn()
    const Core = getSampleCore(site)
    return createStore(() => ({ Core }) as RootState)
  })
  return <Provider store={store}>{children}</Provider>
}

/** For as long as the page is open: the app shares its storage. */
const signIn = () => {
  if (localStorage.getItem('accessTokenValidTill')) return
  localStorage.setItem('accessTokenValidTill', `${Date.now() + 3_600_000}`)
  window.addEventListener('pagehide', () => localStorage.removeItem('accessTokenValidTill'))
}
