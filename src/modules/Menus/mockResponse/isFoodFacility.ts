import type { Facility } from '@/modules/Facilities/types/Facility'

export const isFoodFacility = ({ facilityType }: Facility) =>
  facilityType?.name.startsWith('Food') ?? false
