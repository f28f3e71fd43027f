import type { SiteService } from '@/helpers/modules/SiteService'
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

type OfferedService = Pick<SiteService, 'name' | 'setupOptions'>

const toService = (service: OfferedService, orderIndex: number) => ({
  id: service.name,
  ...service,
  navigation: { name: service.name, isEnabled: true, orderIndex },
})

const toPage = (name: string) => ({
  ...toService({ name }, -1),
  name: 'ContentPage',
  contentPageId: name,
})

const getServices = (services: number | OfferedService[]) =>
  typeof services === 'number' ? types.slice(0, services).map(name => ({ name })) : services

export interface SampleSite {
  site?: string
  /** How many of the usual ones, or which. */
  services?: number | OfferedService[]
  /** Names of content pages, which are their ids as well. They come before the services. */
  pages?: string[]
  notifications?: number
  isGuest?: boolean
}

/** As much of the Core slice as the frame of a page reads: a site with its services. */
export const getSampleCore = ({
  site = 'Haldenvoss Campus',
  services = 8,
  pages = [],
  notifications = 3,
  isGuest = false,
}: SampleSite = {}) =>
  ({
    user: { username: 'ada@site.example', contactId: 'ada', email: '', isGuest },
    access: {},
    context: { site: { id: site, name: site }, theme: null },
    services: { list: [...pages.map(toPage), ...getServices(services).map(toService)] },
    notifications: Array(notifications).fill({}),
  }) as RootState['Core']
