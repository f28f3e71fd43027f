import { type GenericSchema, pipe, record, string, transform, unknown } from 'valibot'

const lowerNames = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name.toLowerCase(), value]))

/** A record whose fields the back end names in any case; the schema has them in lower case. */
export const inAnyCase = <Schema extends GenericSchema<Record<string, unknown>>>(schema: Schema) =>
  pipe(record(string(), unknown()), transform(lowerNames), schema)
