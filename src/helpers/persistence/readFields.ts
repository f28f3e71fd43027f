import { safeParse } from 'valibot'
import { getOwn } from '@/helpers/records/getOwn'
import type { KeptFields } from './KeptFields'

/** Gives the fields that have been kept and that this release can still read. */
export const readFields = (
  fields: KeptFields['answers'] = {},
  kept: object = {},
): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, schema]) => {
      const value = getOwn<unknown>({ ...kept }, name)
      const { success, output } = schema ? safeParse(schema, value) : { success: false }
      return value !== undefined && success ? [[name, output]] : []
    }),
  )
