import {
  type GenericSchema,
  type InferOutput,
  pipe,
  record,
  safeParse,
  string,
  transform,
  unknown,
} from 'valibot'

/** A table that has to be there. An entry that nobody could use is left out. */
export const recordOf = <Entry extends GenericSchema>(entry: Entry) =>
  pipe(
    record(string(), unknown()),
    transform(table => {
      const usable: Record<string, InferOutput<Entry>> = {}
      for (const [key, value] of Object.entries(table)) {
        const { success, output } = safeParse(entry, value)
        if (success) usable[key] = output
      }
      return usable
    }),
  )
