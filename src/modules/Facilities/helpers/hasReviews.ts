import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { SiteService } from '@/helpers/modules/SiteService'
import { SERVICE } from '@/helpers/modules/service'

/** Whether people may review the facilities of their site. */
export const hasReviews = (services: SiteService[]) => {
  const service = services.find(({ name }) => name === SERVICE.REVIEW)
  return readSetupOptionFromList('FacilityFeedback', service?.setupOptions).isActive
}
