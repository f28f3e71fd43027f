import { restoreSlice } from '@/helpers/persistence/restoreSlice'
import { findById } from '@/helpers/records/findById'
import { getOwn } from '@/helpers/records/getOwn'
import { store } from '@/helpers/store/store'
import { getActiveSite } from '@/modules/Core/api/getActiveSite'
import { moduleId } from './config'
import { facilitiesReducer, keptFields } from './slice'

/** Has the device's copy of the slice in the store; asks the back end for nothing. */
const loadFacilities = () =>
  restoreSlice(moduleId, facilitiesReducer, keptFields, store.getState().Core.user.contactId)

/** Those of a site, in its order; nothing while they are not known. */
const getFacilities = (siteId = getActiveSite()?.id) => {
  const { Facilities } = store.getState()
  if (!siteId || !Facilities) return
  return getOwn(Facilities.list, siteId)?.flatMap(id => getOwn(Facilities.data, id) ?? [])
}

/** False where the user's site has no such facility, nothing while that is not known. */
const getFacilityById = (id: string) => {
  if (!getActiveSite()) return
  const facility = findById(store.getState().Facilities?.data ?? {}, id)
  if (facility) return facility
  if (getFacilities()) return false
  loadFacilities()
}

/** For those who know only the service. */
export const api = { getFacilityById, getFacilities, loadFacilities }

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    Facilities: typeof api
  }
}
