import { askWorker } from '@/helpers/persistence/askWorker'
import { getUserId } from '@/helpers/persistence/getUserId'
import type { ModuleEntry } from '@/helpers/persistence/localState'
import { readLocalState } from '@/helpers/persistence/readLocalState'
import type { AsyncAction } from '@/helpers/store/types'
import { cacheVersion, moduleId } from '../config'
import { selectLocations } from '../helpers/selectLocations'
import { showLocations } from './showLocations'

/** Apart from the slice, and as one text: to read and write so many records takes seconds. */
type KeptLocations = ModuleEntry<{ siteId: string; places: string }>

const key = `${moduleId}_places`

/** Has the device keep all places of a site, and those of no other one. */
export const keepLocations =
  (siteId: string, places: string): AsyncAction<void> =>
  async (_, getState) => {
    const userId = getUserId(getState())
    if (!userId) return
    const val: KeptLocations = { version: cacheVersion, userId, data: { siteId, places } }
    askWorker({ info: { key, val } })
  }

/** Shows the places that the last visit has left, until the back end has named them anew. */
export const recallLocations =
  (siteId: string): AsyncAction<void> =>
  async (dispatch, getState) => {
    const [kept] = await readLocalState<[KeptLocations]>(key)
    const state = getState()
    if (kept?.userId !== getUserId(state) || kept?.version !== cacheVersion) return
    if (kept.data.siteId !== siteId || selectLocations(state).length > 0) return
    dispatch({ type: 'LOCATIONS_SEARCHING', siteId })
    await dispatch(showLocations(siteId, kept.data.places))
  }
