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
  'Survey',
]

const toService = (name: string, orderIndex: number) => ({
  id: name,
  name,
  navigation: { name, isEnabled: true, orderIndex },
})

interface SampleStoreProps {
  services?: number
  notifications?: number
  site?: string
  children: ReactNode
}

/** A site with its services, and its user signed in, for the bars that frame a page. */
export const SampleStore = ({
  services = 8,
  notifications = 3,
  site = 'Haldenvoss Campus',
  children,
}: SampleStoreProps) => {
  const [store] = useState(() => {
    signIn()
    const Core = {
      context: { site: { id: 'site', name: site }, theme: null },
      services: { list: types.slice(0, services).map(toService) },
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
