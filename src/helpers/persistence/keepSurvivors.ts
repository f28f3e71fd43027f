/*
 * Compares the fields that the module's config names with those of the slice before, and yields
 * one message for the device if any of them is another value.
 */
import { moduleTables } from '@/helpers/modules/moduleTables'
import { getOwn } from '@/helpers/records/getOwn'
import { pickFields } from '@/helpers/records/pickFields'
import { getSurvivorsKey } from './getSurvivorsKey'
import type { PersistenceMessage } from './PersistenceMessage'

/** What of a slice is there again after a logout, if it has changed. */
export const keepSurvivors = (
  id: string,
  slice: object,
  last: object,
  contactId?: string,
): PersistenceMessage[] => {
  const config = moduleTables.moduleConfigMap.get(`./${id}/config`)
  const fields = config?.logoutSurvivingDataStructure ?? {}
  // With seen: { tutorial: true }, a new seen object counts as changed even if only its news
  // differs, because only top-level fields are compared, and by identity.
  const hasChanged = Object.keys(fields).some(
    name => getOwn<unknown>({ ...slice }, name) !== getOwn<unknown>({ ...last }, name),
  )
  if (!hasChanged) return []
  return [{ info: { key: getSurvivorsKey(id, contactId), val: pickFields(slice, fields) } }]
}
