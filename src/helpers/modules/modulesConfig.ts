import type { SERVICE } from './service'

/** The modules, each with the service type that it serves. */
export const modulesConfig = {
  Accomodation: { serviceType: 'Stay' },
  Contacts: { serviceType: 'Contact' },
  Content: { serviceType: 'Content' },
  ContentPage: { serviceType: 'ContentPage' },
  Events: { serviceType: 'Event' },
  Facilities: { serviceType: 'Facilities' },
  Feedback: { serviceType: 'Feedback' },
  Order: { serviceType: 'Food.Order' },
  Orders: { serviceType: 'Food.Orders' },
  Menus: { serviceType: 'Food.Menus' },
  Shop: { serviceType: 'Food.Menus' },
  ServiceRequest: { serviceType: 'ServiceRequests' },
  Sites: { serviceType: 'Sites' },
  Surveys: { serviceType: 'Survey' },
  // Not a module of its own: the name under which `Order` serves the menu.
  Menu: { serviceType: 'Food.Menu' },
  Suppliers: { serviceType: 'Suppliers' },
  Review: { serviceType: 'Review' },
  Stamps: { serviceType: 'Stamps' },
  Faq: { serviceType: 'Faq' },
  Occupancy: { serviceType: 'Occupancy' },
  Fitbit: { serviceType: 'Fitbit' },
  ZaDav: { serviceType: 'ZaDav.QrCode' },
} as const satisfies Record<string, { serviceType: SERVICE }>

export type ModuleId = keyof typeof modulesConfig

/** For names that come from the back end. */
export const isModuleId = (name: unknown): name is ModuleId =>
  typeof name === 'string' && Object.hasOwn(modulesConfig, name)
