import { isSameId } from '@/helpers/records/findById'
import type { AsyncAction } from '@/helpers/store/types'
import { selectLocations } from '../helpers/selectLocations'
import { getAllLocations } from './getAllLocations'

/** Has a place of the user's site there, which a code has named. */
export const findLocation =
  (siteId: string, locationId: string): AsyncAction<void> =>
  async (dispatch, getState) => {
    if (selectLocations(getState()).some(({ id }) => isSameId(id, locationId))) return
    await dispatch(getAllLocations({ siteId }))
  }
