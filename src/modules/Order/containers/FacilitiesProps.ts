import type { Facility } from '@/modules/Facilities/types/Facility'

/** Every page of the module gets the facilities of the user's site. */
export interface FacilitiesProps {
  facilities: Facility[]
}
