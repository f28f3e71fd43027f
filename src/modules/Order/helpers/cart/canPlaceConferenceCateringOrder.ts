import { getTokenPayload } from '@/helpers/tokens/getTokenPayload'

const cateringRole = 'consumer app user - conference catering - site'

/** Whether the user may have food for a meeting charged to their department. */
export const canPlaceConferenceCateringOrder = (isConferenceCatering: boolean, siteId: string) => {
  const { roles, registrationSiteId = '' } = getTokenPayload()
  return (
    isConferenceCatering &&
    roles.some(role => role.toLowerCase() === cateringRole) &&
    registrationSiteId.toLowerCase() === siteId.toLowerCase()
  )
}
