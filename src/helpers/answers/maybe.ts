import { fallback, type GenericSchema, optional } from 'valibot'

/** What may be missing. Null is the same to the app, and so is what nobody could use. */
export const maybe = <Schema extends GenericSchema>(schema: Schema) =>
  fallback(optional(schema), undefined)
