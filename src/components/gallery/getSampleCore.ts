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

export interface SampleSite {
  site?: string
  services?: number
  /** Names of content pages, which come before the services. */
  pages?: string[]
  notifications?: number
}

/** As much of the Core slice as the frame of a page reads: a site with its services. */
export const getSampleCore = ({
  site = 'Haldenvoss Campus',
  services = 8,
  pages = [],
  notifications = 3,
}: SampleSite = {}) =>
  ({
    user: { username: 'ada@site.example', contactId: 'ada' },
    context: { site: { id: site, name: site }, theme: null },
    services: { list: [...pages.map(toPage), ...types.slice(0, services).map(toService)] },
    notifications: Array(notifications).fill({}),
    locks: {},
  }) as RootState['Core']
