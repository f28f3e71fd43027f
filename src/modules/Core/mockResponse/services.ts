/*
 * Works out which services a site offers in the sample data. `getServices` filters one shared list
 * of offers by site, shapes what is left with `toService`, and appends the retail entry for the
 * larger sites. Positions are counted after the filtering, so the order of `offers` is the order
 * in the navigation, and the same offer can have a different id at another site.
 */
import { camp, campus, hospital } from './sites'

/**
 * Used for offers that name no `siteIds`, and to decide which sites get the retail entry.
 */
const large = [campus.id, hospital.id, camp.id]
/**
 * Offered whatever the site. For an id outside `large` these are all that is left, in the order of
 * `offers`: Feedback, Contact, Faq, Sites.
 */
const basics = ['Contact', 'Feedback', 'Faq', 'Sites']

interface Offer {
  /**
   * Not unique: `Food.Orders` and `ContentPage` occur twice each, told apart by their options or
   * their `contentPageId`.
   */
  name: string
  /**
   * Becomes the name within `navigation`, while `name` stays the name of the service.
   */
  label: string
  /** Without them the service comes without any list of options. */
  options?: Record<string, string>
  /**
   * Becomes null in the service when left out, as `imageId` does.
   */
  contentPageId?: string
  imageId?: string
  /** Not all of the larger ones have it. */
  siteIds?: string[]
}

const offers: Offer[] = [
  {
    name: 'ServiceRequests',
    label: 'Requests',
    options: {
      EnableAffectedPerson: 'true',
      DisplayCategorizationField: 'true',
      CanScanLocationQr: 'true',
    },
  },
  { name: 'Food.Order', label: 'Order food', options: {}, siteIds: [campus.id, hospital.id] },
  { name: 'Food.Menu', label: 'Menu of the day', options: {}, siteIds: [campus.id, hospital.id] },
  { name: 'Food.Menus', label: 'Shop', options: {}, siteIds: [camp.id] },
  { name: 'Food.Orders', label: 'My orders', options: {}, siteIds: [campus.id, hospital.id] },
  // Those of the shop.
  { name: 'Food.Orders', label: 'My orders', options: { module: 'Orders' }, siteIds: [camp.id] },
  { name: 'Content', label: 'News', options: {} },
  { name: 'Event', label: 'Events', options: {} },
  { name: 'Facilities', label: 'Places', options: {} },
  { name: 'Occupancy', label: 'How busy is it?', options: {}, siteIds: [campus.id, hospital.id] },
  { name: 'Survey', label: 'Surveys', options: {} },
  {
    name: 'Feedback',
    label: 'Feedback',
    options: { Categories: 'Cleaning; Catering; Meeting rooms; Reception; Temperature' },
  },
  {
    name: 'Review',
    label: 'Reviews',
    options: { FacilityFeedback: 'true', FoodFeedback: 'true' },
  },
  { name: 'Stamps', label: 'Coffee stamps', options: {}, siteIds: [campus.id] },
  { name: 'Stay', label: 'My room', options: {}, siteIds: [campus.id, camp.id] },
  { name: 'Contact', label: 'Contacts', options: {} },
  { name: 'Suppliers', label: 'Suppliers', options: {}, siteIds: [campus.id, hospital.id] },
  { name: 'Faq', label: 'Questions', options: {} },
  {
    name: 'Fitbit',
    label: 'Food log',
    options: { FoodLog: 'true' },
    siteIds: [campus.id, camp.id],
  },
  {
    name: 'ZaDav.QrCode',
    label: 'Bus pass',
    options: {},
    imageId: 'bus',
    siteIds: [campus.id, camp.id],
  },
  {
    name: 'ContentPage',
    label: 'Getting here',
    options: {},
    contentPageId: 'getting-here',
  },
  {
    name: 'ContentPage',
    label: 'Safety & first aid',
    options: {},
    contentPageId: 'safety',
  },
  {
    name: 'ExternalWebsite',
    label: 'Intranet',
    options: { ExternalUrl: 'https://intranet.haldenvoss.example/' },
  },
  { name: 'Sites', label: 'Location' },
  { name: 'MyAccount', label: 'Account' },
]

/**
 * Only the first letter is lowered for the code: `EnableAffectedPerson` becomes
 * `enableAffectedPerson`, while `module` stays as it is. Values are strings, so a switch is the
 * text 'true', not a boolean.
 */
const toOption = ([name, value]: [string, string]) => ({
  name,
  value,
  code: name.charAt(0).toLowerCase() + name.slice(1),
  isServiceType: false,
  isServicePointer: false,
})

/**
 * An empty `options` object is still truthy and gives an empty list; only where it is left out, as
 * for Sites, is there no `setupOptions` at all. `index` starts at zero, so the first service is
 * `service-1` with order index 1.
 */
const toService = (offer: Offer, index: number) => ({
  id: `service-${index + 1}`,
  name: offer.name,
  ...(offer.options && { setupOptions: Object.entries(offer.options).map(toOption) }),
  navigation: {
    imageId: offer.imageId ?? null,
    imageName: null,
    name: offer.label,
    isEnabled: true,
    orderIndex: index + 1,
  },
  contentPageId: offer.contentPageId ?? null,
})

/** Holds only what the restaurants of a site allow. */
const createRetail = (siteId: string) => ({
  id: 'service-retail',
  name: 'Retail',
  setupOptions: Object.entries({
    allowMenuDownload: 'true',
    paymentOnPickup: 'true',
    // Orders can be paid online, to this account.
    ...(siteId === campus.id && { merchant: 'rivage' }),
  }).map(toOption),
  navigation: null,
  contentPageId: null,
})

/** Each site has one way to order food: the food pages, or the shop. */
export const getServices = (siteId: string) => {
  // For the camp this keeps `Food.Menus` and the `Food.Orders` with the module option, and drops
  // the other food offers.
  const offered = offers.filter(
    ({ name, siteIds = large }) => siteIds.includes(siteId) || basics.includes(name),
  )
  // The retail entry has a fixed id and no navigation, so it takes no position among the others.
  return [...offered.map(toService), ...(large.includes(siteId) ? [createRetail(siteId)] : [])]
}
