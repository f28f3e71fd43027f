import { moduleTables } from '@/helpers/modules/moduleTables'
import { pickFields } from '@/helpers/records/pickFields'
import type { AppAction, RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { getSlice } from './getSlice'
import { getSurvivorsKey } from './getSurvivorsKey'
import { getUserId } from './getUserId'
import { forgetKeptSlices, keepSlice } from './keepSlice'
import type { PersistenceMessage } from './PersistenceMessage'
import { restoredFor } from './restoredFor'

const write = (key: string, val: unknown): PersistenceMessage => ({ info: { key, val } })

const keepSurvivors = (moduleId: string, state: RootState) => {
  const config = moduleTables.moduleConfigMap.get(`./${moduleId}/config`)
  const slice = getSlice(state, moduleId)
  if (!config?.logoutSurvivingDataStructure || !slice) return []
  const survivors = pickFields(slice, config.logoutSurvivingDataStructure)
  // After a logout the slice is empty, and must not overwrite what survives it.
  if (Object.keys(survivors).length === 0) return []
  return [write(getSurvivorsKey(moduleId, state.Core.user.contactId), survivors)]
}

/** Only a guest who gets an account brings slices along: what they have begun becomes the account's. */
const keepBegun = (state: RootState) =>
  Array.from(restoredFor.keys()).flatMap(moduleId => {
    const config = moduleTables.moduleConfigMap.get(`./${moduleId}/config`)
    return config ? keepSlice({ moduleId, cacheVersion: config.cacheVersion }, state) : []
  })

/** What an action, once applied, changes in the state that the device keeps. */
export const getPersistenceMessages = (
  action: AppAction,
  state: RootState,
): PersistenceMessage[] => {
  switch (action.type) {
    case 'LOGGED_IN': {
      forgetKeptSlices()
      // All guests share one name: a new one must find nothing of the others.
      const userId = (!state.Core.user.isGuest && getUserId(state)) || ''
      return [{ type: action.type, info: { userId } }, ...keepBegun(state)]
    }
    case 'LOGOUT':
    case 'SESSION_ENDED':
      forgetKeptSlices()
      return [{ type: action.type }]
    case 'IMAGE_RETURNED': {
      const entry = { timestamp: Date.now(), src: action.src, userId: getUserId(state) }
      return [write(`image_${action.id}`, entry)]
    }
  }
  const { moduleId, persistLocally } = action
  const isOwned = persistLocally && persistLocally.userSpecific !== false
  if (isOwned && !(hasSession() && getUserId(state))) return []
  return [
    ...(persistLocally ? keepSlice(persistLocally, state) : []),
    ...(moduleId ? keepSurvivors(moduleId, state) : []),
  ]
}
