import { restoreSlice } from '@/helpers/persistence/restoreSlice'
import { findById } from '@/helpers/records/findById'
import { getSiteItems } from '@/helpers/siteItems/getSiteItems'
import { store } from '@/helpers/store/store'
import { getActiveSite } from '@/modules/Core/api/getActiveSite'
import { moduleId } from './config'
import { facilitiesReducer, keptFields } from './slice'

/** Has the device's copy of the slice in the store; asks the back end for nothing. */
const loadFacilities = () =>
  restoreSlice(moduleId, facilitiesReducer, keptFields, store.getState().Core.user.contactId)

const getFacilities = (siteId = getActiveSite()?.id) => {
  const { Facilities } = store.getState()
  return siteId && Facilities ? getSiteItems(siteId, Facilities) : undefined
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
