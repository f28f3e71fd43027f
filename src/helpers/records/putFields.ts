import type { FieldTree } from './FieldTree'
import { getOwn } from './getOwn'

const putField = (old: unknown, value: object, part: true | FieldTree = true) =>
  part === true ? value : putFields(Object(old), value, part)

/** Puts back what `pickFields` took with the same tree, beside all else that the target holds. */
export const putFields = <Target extends object>(
  target: Target,
  fields: object,
  tree: FieldTree = {},
): Target => {
  const old = new Map<string, unknown>(Object.entries(target))
  const put = Object.entries(fields).map(([name, value]) => [
    name,
    putField(old.get(name), value, getOwn(tree, name)),
  ])
  return { ...target, ...Object.fromEntries(put) }
}
