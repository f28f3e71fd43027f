import { SERVICE } from '@/helpers/modules/service'
import type { SiteService } from '../types/SiteService'

interface Offer {
  name: SERVICE
  label: string
  /** Without them the service comes without any list of options. */
  options?: Record<string, string>
  contentPageId?: string
  imageId?: string
}

const offers: Offer[] = [
  {
    name: SERVICE.SERVICE_REQUEST,
    label: 'Requests',
    options: {
      EnableAffectedPerson: 'true',
      DisplayCategorizationField: 'true',
      CanScanLocationQr: 'true',
    },
  },
  { name: SERVICE.FOOD_ORDER, label: 'Order food', options: {} },
  { name: SERVICE.FOOD_MENU, label: 'Menu of the day', options: {} },
  { name: SERVICE.FOOD_MENUS, label: 'Shop', options: {} },
  { name: SERVICE.FOOD_ORDERS, label: 'My orders', options: {} },
  { name: SERVICE.CONTENT, label: 'News', options: {} },
  { name: SERVICE.EVENT, label: 'Events', options: {} },
  { name: SERVICE.FACILITY, label: 'Places', options: {} },
  { name: SERVICE.OCCUPANCY, label: 'How busy is it?', options: {} },
  { name: SERVICE.SURVEY, label: 'Surveys', options: {} },
  {
    name: SERVICE.FEEDBACK,
    label: 'Feedback',
    options: { Categories: 'Cleaning; Catering; Meeting rooms; Reception; Temperature' },
  },
  {
    name: SERVICE.REVIEW,
    label: 'Reviews',
    options: { FacilityFeedback: 'true', FoodFeedback: 'true' },
  },
  { name: SERVICE.STAMP, label: 'Coffee stamps', options: {} },
  { name: SERVICE.STAY, label: 'My room', options: {} },
  { name: SERVICE.CONTACT, label: 'Contacts', options: {} },
  { name: SERVICE.SUPPLIER, label: 'Suppliers', options: {} },
  { name: SERVICE.FAQ, label: 'Questions', options: {} },
  { name: SERVICE.FITBIT, label: 'Food log', options: { FoodLog: 'true' } },
  { name: SERVICE.MY_BUS, label: 'Bus pass', options: {}, imageId: 'bus' },
  {
    name: SERVICE.CONTENT_PAGE,
    label: 'Getting here',
    options: {},
    contentPageId: 'getting-here',
  },
  {
    name: SERVICE.CONTENT_PAGE,
    label: 'Safety & first aid',
    options: {},
    contentPageId: 'safety',
  },
  {
    name: SERVICE.EXTERNAL_WEBSITE,
    label: 'Intranet',
    options: { ExternalUrl: 'https://intranet.haldenvoss.example/' },
  },
  { name: SERVICE.SITE, label: 'Location' },
  { name: SERVICE.MY_ACCOUNT, label: 'Account' },
]

const toOption = ([name, value]: [string, string]) => ({
  name,
  value,
  code: name.charAt(0).toLowerCase() + name.slice(1),
  isServiceType: false,
  isServicePointer: false,
})

const toService = (offer: Offer, index: number): SiteService => ({
  id: `service-${index + 1}`,
  name: offer.name,
  ...(offer.options && { setupOptions: Object.entries(offer.options).map(toOption) }),
  navigation: {
    imageId: offer.imageId,
    name: offer.label,
    isEnabled: true,
    orderIndex: index + 1,
  },
  contentPageId: offer.contentPageId,
})

/** Holds only what the restaurants of a site allow. */
const retail: SiteService = {
  id: 'service-retail',
  name: 'Retail',
  setupOptions: Object.entries({ allowMenuDownload: 'true', paymentOnPickup: 'true' }).map(
    toOption,
  ),
  navigation: { name: 'Retail', isEnabled: false, orderIndex: 0 },
}

export const services = [...offers.map(toService), retail]
