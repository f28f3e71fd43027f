/*
 * Describes what the store keeps locally, in two parts with a cache version each, so that raising
 * one version drops only that part.
 */
import type { PersistLocally } from '@/helpers/store/types'
import { coreCacheVersion, moduleId, sharedCacheVersion } from '../config'

export const persistLocallyUserSpecific: PersistLocally = {
  moduleId,
  cacheVersion: coreCacheVersion,
}

/** Geographies and interface language outlive the user. */
export const persistLocallyShared: PersistLocally = {
  moduleId: 'Shared',
  cacheVersion: sharedCacheVersion,
  userSpecific: false,
}
