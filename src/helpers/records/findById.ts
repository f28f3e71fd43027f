import { getOwn } from './getOwn'

/** To the back end, "AA-BB" and "aa-bb" are one id; an address may have either. */
export const isSameId = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

/** The spelling by which a record is known, if it is. */
export const findKey = (records: Record<string, unknown>, id: string) =>
  Object.hasOwn(records, id) ? id : Object.keys(records).find(key => isSameId(key, id))

/** Looks up an id of the back end, or of an address. */
export const findById = <Value>(records: Record<string, Value>, id: string) =>
  getOwn(records, findKey(records, id) ?? id)
