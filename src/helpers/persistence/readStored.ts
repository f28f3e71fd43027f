import { type GenericSchema, type InferOutput, parse } from 'valibot'

/** What the device has kept as JSON; nothing where there is none, or none that can be read. */
export const readStored = <Schema extends GenericSchema>(
  storage: Pick<Storage, 'getItem'>,
  key: string,
  schema: Schema,
): InferOutput<Schema> | undefined => {
  try {
    return parse(schema, JSON.parse(storage.getItem(key) ?? ''))
  } catch {
    return undefined
  }
}
