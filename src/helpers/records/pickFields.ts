import type { FieldTree } from './FieldTree'
import { getOwn } from './getOwn'

/** Copies the fields that the tree names and that hold something. */
export const pickFields = (source: object, tree: FieldTree): object =>
  Object.fromEntries(
    Object.entries(source).flatMap(([name, value]) => {
      const part = getOwn(tree, name)
      if (!part || !value) return []
      return [[name, part === true ? value : pickFields(value, part)]]
    }),
  )
