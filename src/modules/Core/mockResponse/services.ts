interface Offer {
  name: string
  label: string
  /** Without them the service comes without any list of options. */
  options?: Record<string, string>
  contentPageId?: string
  imageId?: string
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
  { name: 'Food.Order', label: 'Order food', options: {} },
  { name: 'Food.Menu', label: 'Menu of the day', options: {} },
  { name: 'Food.Menus', label: 'Shop', options: {} },
  { name: 'Food.Orders', label: 'My orders', options: {} },
  { name: 'Content', label: 'News', options: {} },
  { name: 'Event', label: 'Events', options: {} },
  { name: 'Facilities', label: 'Places', options: {} },
  { name: 'Occupancy', label: 'How busy is it?', options: {} },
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
  { name: 'Stamps', label: 'Coffee stamps', options: {} },
  { name: 'Stay', label: 'My room', options: {} },
  { name: 'Contact', label: 'Contacts', options: {} },
  { name: 'Suppliers', label: 'Suppliers', options: {} },
  { name: 'Faq', label: 'Questions', options: {} },
  { name: 'Fitbit', label: 'Food log', options: { FoodLog: 'true' } },
  { name: 'ZaDav.QrCode', label: 'Bus pass', options: {}, imageId: 'bus' },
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

const toOption = ([name, value]: [string, string]) => ({
  name,
  value,
  code: name.charAt(0).toLowerCase() + name.slice(1),
  isServiceType: false,
  isServicePointer: false,
})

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
const retail = {
  id: 'service-retail',
  name: 'Retail',
  setupOptions: Object.entries({ allowMenuDownload: 'true', paymentOnPickup: 'true' }).map(
    toOption,
  ),
  navigation: { imageId: null, imageName: null, name: 'Retail', isEnabled: false, orderIndex: 0 },
  contentPageId: null,
}

export const services = [...offers.map(toService), retail]
