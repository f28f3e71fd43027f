/*
 * Creates the module's persistence helper from its id and cache version.
 */
import { createKept } from '@/helpers/persistence/createKept'
import { cacheVersion, moduleId } from '../config'

export const kept = createKept({ moduleId, cacheVersion })
