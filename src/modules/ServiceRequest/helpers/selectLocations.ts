import type { RootState } from '@/helpers/store/types'
import type { RequestLocation } from '../types/RequestLocation'

const none: RequestLocation[] = []

/** The places of the user's site, as far as they are there: never those of the site before. */
export const selectLocations = ({ Core, ServiceRequest }: RootState) =>
  ServiceRequest && ServiceRequest.locationsSiteId === Core.context.site?.id
    ? ServiceRequest.locations
    : none
