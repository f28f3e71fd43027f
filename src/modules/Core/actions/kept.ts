/*
 * Sets up two places for kept state, each with its own cache version, so that one can change
 * without the other.
 */
import { createKept } from '@/helpers/persistence/createKept'
import { coreCacheVersion, moduleId, sharedCacheVersion } from '../config'

export const kept = createKept({ moduleId, cacheVersion: coreCacheVersion })

/** Geographies and interface language outlive the user. */
export const keptShared = createKept({
  moduleId: 'Shared',
  cacheVersion: sharedCacheVersion,
  userSpecific: false,
})
