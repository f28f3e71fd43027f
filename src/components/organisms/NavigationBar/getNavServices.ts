import type { SiteService } from '@/helpers/modules/SiteService'
import { servicesHiddenInNav } from '@/helpers/modules/serviceLists'
import { isServiceType } from '@/helpers/modules/serviceTypes'
import type { NavService } from './NavService'

const isInNav = (service: SiteService): service is NavService =>
  service.navigation.isEnabled &&
  isServiceType(service.name) &&
  !servicesHiddenInNav.includes(service.name)

/** What the navigation bar and the services menu offer, in the site's order. */
export const getNavServices = (services: SiteService[]) =>
  services.filter(isInNav).sort((a, b) => a.navigation.orderIndex - b.navigation.orderIndex)
