import { type ReactNode, useState } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import type { RootState } from '@/helpers/store/types'

const types = [
  'ServiceRequests',
  'Food.Menu',
  'Event',
  'Facilities',
  'Faq',
  'Contact',
  'Stay',
  'Food.Order',
]

const toService = (name: string, orderIndex: number) => ({
  id: name,
  name,
  navigation: { name, isEnabled: true, orderIndex },
})

const toPage = (name: string) => ({ ...toService(name, -1), name: 'ContentPage' })

interface SampleStoreProps {
  services?: number
  /** Names of content pages, which come before the services. */
  pages?: string[]
  notifications?: number
  site?: string
  isSignedIn?: boolean
  children: ReactNode
}

/** A site with its services, and its user, for the bars that frame a page. */
export const SampleStore = ({
  services = 8,
  pages = [],
  notifications = 3,
  site = 'Haldenvoss Campus',
  isSignedIn = true,
  children,
}: SampleStoreProps) => {
  const [store] = useState(() => {
    if (isSignedIn) signIn()
    const Core = {
      context: { site: { id: 'site', name: site }, theme: null },
      services: { list: [...pages.map(toPage), ...types.slice(0, services).map(toService)] },
      notifications: Array(notifications).fill({}),
    }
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
