/*
 * Names the module and the cache version for keeping its state locally.
 */
import type { PersistLocally } from '@/helpers/store/types'
import { cacheVersion, moduleId } from '../config'

export const persistLocally: PersistLocally = { moduleId, cacheVersion }
