import {
  array,
  type GenericSchema,
  type InferOutput,
  pipe,
  safeParse,
  transform,
  unknown,
} from 'valibot'

/** A list that has to be there. An entry that nobody could use is left out. */
export const listOf = <Entry extends GenericSchema>(entry: Entry) =>
  pipe(
    array(unknown()),
    transform(items =>
      items.flatMap((item): InferOutput<Entry>[] => {
        const { success, output } = safeParse(entry, item)
        return success ? [output] : []
      }),
    ),
  )
