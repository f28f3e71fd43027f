import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { campFacilities } from '@/modules/Facilities/mockResponse/campFacilities'
import { campusFacilities } from '@/modules/Facilities/mockResponse/campusFacilities'
import { hospitalFacilities } from '@/modules/Facilities/mockResponse/hospitalFacilities'

/** By the ids of the sites. */
export const siteFacilities = new Map([
  [campus.id, campusFacilities],
  [hospital.id, hospitalFacilities],
  [camp.id, campFacilities],
])
