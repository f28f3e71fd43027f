import { getOwn } from './getOwn'

/** To the back end, "AA-BB" and "aa-bb" are one id; an address may have either. */
export const isSameId = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

/** Looks up the id of an address. */
export const findById = <Value>(records: Record<string, Value>, id: string) =>
  getOwn(records, id) ?? Object.entries(records).find(([key]) => isSameId(key, id))?.[1]
