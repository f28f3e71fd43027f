import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { askStorage } from '@/helpers/persistence/askStorage'
import { getOwnKey } from '@/helpers/persistence/getOwnKey'
import type { ModuleEntry } from '@/helpers/persistence/localState'
import { readFields } from '@/helpers/persistence/readFields'
import { readLocalState } from '@/helpers/persistence/readLocalState'
import { forgetWritten } from '@/helpers/persistence/written'
import { rescue } from '@/helpers/rescue/rescue'
import { sharedFields } from '@/helpers/store/sharedFields'
import { type SharedState, sharedDefaultState } from '@/helpers/store/sharedReducer'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { sessionEnd } from '@/helpers/tokens/sessionEnd'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import { languages } from '@/modules/Core/config/languages'
import { defaultState } from '@/modules/Core/reducers/defaultState'
import type { CoreState } from '@/modules/Core/types/CoreState'
import { keptFields } from '@/modules/Core/types/keptFields'
import { forgetKeptState } from './forgetKeptState'
import { isIndexedDbAvailable } from './isIndexedDbAvailable'

/** With answers that this release can't use, it is at least known who has signed in. */
const restoreCore = ({ version, data }: ModuleEntry<CoreState>): CoreState => {
  if (version === coreCacheVersion) return data
  const { context, user } = data
  return {
    ...defaultState,
    context: { ...defaultState.context, currentGeoCode: context.currentGeoCode },
    user: { ...defaultState.user, username: user.username, isGuest: user.isGuest },
  }
}

/** A language that is no longer offered counts as not chosen. */
const withOfferedLanguage = (shared: SharedState): SharedState => {
  const { currentLanguageCode } = shared.language
  const isOffered = languages.some(({ code }) => code === currentLanguageCode)
  return isOffered ? shared : { ...shared, language: sharedDefaultState.language }
}

/** What the last visit left, unless it kept the app from starting. */
export const readKeptState = async () => {
  if (rescue.getReason()) await askStorage(forgetKeptState)
  const entries = await readLocalState<ModuleEntry[]>('Core', 'Shared', getOwnKey('Shared'))
  const [coreEntry, shared, own] = entries
  // Without a session, the entry is one that a logout had no time to remove.
  const current = hasSession() ? coreEntry : undefined
  const data = { ...defaultState, ...readFields(keptFields.answers, current?.data) }
  const core = current && { ...current, data }
  // The logout may have been in another window, or while this one was closed.
  if (!hasSession() && !sessionEnd.isByItself()) forgetWritten()

  const state: Partial<RootState> = {
    Shared: withOfferedLanguage({
      ...sharedDefaultState,
      ...(shared?.version === sharedCacheVersion && readFields(sharedFields.answers, shared.data)),
      ...readFields(sharedFields.own, own?.data),
    }),
    ...(core && { Core: restoreCore(core) }),
  }
  const canKeep = entries.length > 0 || (await askStorage(isIndexedDbAvailable)) !== false
  return {
    core,
    state,
    hasAnswered: entries.length > 0,
    errors: canKeep ? [] : [APP_ERRORS.INDEX_DB_SUPPORT],
  }
}
