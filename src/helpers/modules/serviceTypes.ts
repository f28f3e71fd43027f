/*
 * Maps each service type to its path, its usual module, its label and its icon. `getServingModule`
 * falls back on `defaultModule` when the site chooses no fitting module, and `getModulePath` goes
 * from a module to its service type and from there to `path`. The two directions need not mirror
 * each other: `Order` is the usual module of three types, but its own path is that of
 * `Food.Order`. `Account` and `Legal` are no module ids, so `moduleManager` registers nothing for
 * them.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { RuntimeKey, SharedKey } from '@/helpers/languages/types'
import type { ModuleId } from './modulesConfig'
import type { SERVICE } from './service'

/**
 * A closed list of names, so that a misspelt icon in the table below fails the type check.
 */
export type ServiceIconName =
  | 'CoffeeIcon'
  | 'ContentIcon'
  | 'ContentPageIcon'
  | 'EventIcon'
  | 'FacilitiesIcon'
  | 'FaqIcon'
  | 'FeedbackIcon'
  | 'FitbitIcon'
  | 'FoodMenuIcon'
  | 'LocationIcon'
  | 'OccupancyIcon'
  | 'OrdersIcon'
  | 'PhoneIcon'
  | 'ServiceRequestIcon'
  | 'SpeechBubbleIcon'
  | 'StaysIcon'
  | 'StoreIcon'
  | 'SuppliersIcon'
  | 'SurveyIcon'
  | 'UserIcon'
  | 'UserIdentificationIcon'

/**
 * The table is a `Record` over `SERVICE`, so a new service type does not compile until it has an
 * entry of this shape.
 */
interface ServiceTypeConfig {
  /**
   * Begins with a slash and ends without one, since `getModulePath` callers append "/…" to it.
   * Paths may nest: '/order/history' lies within '/order', which is why `Food.Order` excludes
   * '/history' and `Food.Orders` stands before it.
   */
  path: string
  /** What lies below the path but belongs to another service. */
  excludeSubPaths?: string[]
  /** Pages that lead to a site with the service, also from one that lacks it. */
  entryPath?: string
  /** `Account` and `Legal` are pages of `Core`, all others are modules. */
  defaultModule: ModuleId | 'Account' | 'Legal'
  /**
   * Not unique, so it can't identify a service: `Feedback` and `Review` both have 'Feedback'.
   */
  label: SharedKey | RuntimeKey
  /**
   * Absent for `Legal`, so whoever draws it has to cope without one. Several types may share an
   * icon, as `Food.Menus` and `Food.Order` do with 'StoreIcon'.
   */
  icon?: ServiceIconName
}

/**
 * Path and usual module change together by brand, and the choice is made once, when this module is
 * first imported. `Shop` and `Menus` both serve `Food.Menus`, so `getModulePath` gives the same
 * path for either of them: '/shop' by default, '/menus' for the other brand.
 */
const menus = getBrandConfig<ServiceTypeConfig>({
  default: { path: '/shop', defaultModule: 'Shop', label: 'Menus', icon: 'StoreIcon' },
  rudozuzer: { path: '/menus', defaultModule: 'Menus', label: 'Menus', icon: 'StoreIcon' },
})

/** Where a path belongs to several entries, the first one counts: keep the order. */
export const serviceTypes: Record<SERVICE, ServiceTypeConfig> = {
  Contact: {
    path: '/contacts',
    defaultModule: 'Contacts',
    label: 'Contacts',
    icon: 'PhoneIcon',
  },
  Content: {
    path: '/content',
    defaultModule: 'Content',
    label: 'Content',
    icon: 'ContentIcon',
  },
  ContentPage: {
    path: '/content_page',
    defaultModule: 'ContentPage',
    label: runtimeKey('Content page'),
    icon: 'ContentPageIcon',
  },
  Event: {
    path: '/events',
    defaultModule: 'Events',
    label: 'Events',
    icon: 'EventIcon',
  },
  Facilities: {
    path: '/facilities',
    defaultModule: 'Facilities',
    label: 'Facilities',
    icon: 'FacilitiesIcon',
  },
  Feedback: {
    path: '/feedback',
    defaultModule: 'Feedback',
    label: 'Feedback',
    icon: 'FeedbackIcon',
  },
  'Food.Menus': menus,
  'Food.Orders': {
    path: '/order/history',
    defaultModule: 'Order',
    label: 'Orders',
    icon: 'OrdersIcon',
  },
  Legal: {
    path: '/legal',
    defaultModule: 'Legal',
    label: runtimeKey('Acknowledgements'),
  },
  MyAccount: {
    path: '/account',
    defaultModule: 'Account',
    label: 'Account',
    icon: 'UserIcon',
  },
  ServiceRequests: {
    path: '/service_request',
    entryPath: '/service_request/qr/',
    defaultModule: 'ServiceRequest',
    label: 'Requests',
    icon: 'ServiceRequestIcon',
  },
  Sites: {
    path: '/sites',
    defaultModule: 'Sites',
    label: 'Location',
    icon: 'LocationIcon',
  },
  Stay: {
    path: '/accomodation',
    defaultModule: 'Accomodation',
    label: 'Stays',
    icon: 'StaysIcon',
  },
  Survey: {
    path: '/surveys',
    defaultModule: 'Surveys',
    label: 'Surveys',
    icon: 'SurveyIcon',
  },
  'Food.Menu': {
    path: '/menu',
    defaultModule: 'Order',
    label: 'Menu',
    icon: 'FoodMenuIcon',
  },
  'Food.Order': {
    path: '/order',
    excludeSubPaths: ['/history'],
    defaultModule: 'Order',
    label: 'Order',
    icon: 'StoreIcon',
  },
  Suppliers: {
    path: '/suppliers',
    defaultModule: 'Suppliers',
    label: 'Suppliers',
    icon: 'SuppliersIcon',
  },
  Review: {
    path: '/review',
    defaultModule: 'Review',
    label: 'Feedback',
    icon: 'SpeechBubbleIcon',
  },
  Stamps: {
    path: '/stamps',
    defaultModule: 'Stamps',
    label: 'Stamps',
    icon: 'CoffeeIcon',
  },
  Occupancy: {
    path: '/occupancy',
    defaultModule: 'Occupancy',
    label: 'Occupancy',
    icon: 'OccupancyIcon',
  },
  Faq: {
    path: '/faq',
    defaultModule: 'Faq',
    label: 'FAQ',
    icon: 'FaqIcon',
  },
  Fitbit: {
    path: '/fitbit',
    defaultModule: 'Fitbit',
    label: runtimeKey('Fitbit'),
    icon: 'FitbitIcon',
  },
  'ZaDav.QrCode': {
    path: '/my_bus',
    defaultModule: 'ZaDav',
    label: runtimeKey('ZaDav'),
    icon: 'UserIdentificationIcon',
  },
  ExternalWebsite: {
    path: '/external',
    defaultModule: 'ContentPage',
    label: runtimeKey('ExternalWebsite'),
    icon: 'ContentPageIcon',
  },
}

/** For names that come from the back end. */
export const isServiceType = (name: string): name is SERVICE => Object.hasOwn(serviceTypes, name)
