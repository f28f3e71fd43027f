/** The service types, as the back end names them. */
export const SERVICE = {
  CONTACT: 'Contact',
  CONTENT: 'Content',
  CONTENT_PAGE: 'ContentPage',
  EVENT: 'Event',
  FACILITY: 'Facilities',
  FEEDBACK: 'Feedback',
  FOOD_MENUS: 'Food.Menus',
  FOOD_ORDERS: 'Food.Orders',
  LEGAL: 'Legal',
  MY_ACCOUNT: 'MyAccount',
  SERVICE_REQUEST: 'ServiceRequests',
  SITE: 'Sites',
  STAY: 'Stay',
  SURVEY: 'Survey',
  FOOD_MENU: 'Food.Menu',
  FOOD_ORDER: 'Food.Order',
  SUPPLIER: 'Suppliers',
  REVIEW: 'Review',
  STAMP: 'Stamps',
  OCCUPANCY: 'Occupancy',
  FAQ: 'Faq',
  FITBIT: 'Fitbit',
  MY_BUS: 'ZaDav.QrCode',
  EXTERNAL_WEBSITE: 'ExternalWebsite',
} as const

/**
 * The union of the values above, such as 'Food.Menus', not of the keys. It shares its name with
 * the constant, so one import serves both as type and as value, and a new entry widens it.
 */
export type SERVICE = (typeof SERVICE)[keyof typeof SERVICE]
