import { defaultServices, serviceConfiguration } from '../config/services'
import type { SiteService } from '../types/SiteService'

const isShown = ({ name }: SiteService) => serviceConfiguration?.includes(name) ?? true

/** What this build offers wherever the user is. */
export const buildServices = serviceConfiguration ? defaultServices.filter(isShown) : []

/** The services of a site as this build shows them. */
export const completeServices = (services: SiteService[]) => [
  ...services.filter(isShown),
  ...buildServices.filter(({ name }) => !services.some(service => service.name === name)),
]
