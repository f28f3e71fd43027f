import type { Facility } from '@/modules/Facilities/types/Facility'

/** The facilities of the user's site, those first that are looked at most. */
export interface FacilitiesProps {
  facilities: Facility[]
}
