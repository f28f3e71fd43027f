import { getOwn } from '@/helpers/records/getOwn'
import type { FacilitiesState } from '../types/FacilitiesState'

/** The facilities of a site, in its order; nothing while they are not known. */
export const getSiteFacilities = (siteId: string, { data, list }: FacilitiesState) =>
  getOwn(list, siteId)?.flatMap(id => getOwn(data, id) ?? [])
