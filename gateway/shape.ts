type Kind = StringConstructor | NumberConstructor | BooleanConstructor | RegExp | Shape | [Kind]

/**
 * The fields that a call takes; a name that ends with "?" may be missing or null, "[String]" is a
 * list of texts, and a pattern is a text of that form.
 */
export interface Shape {
  [name: string]: Kind
}

type Value<K> = K extends StringConstructor | RegExp
  ? string
  : K extends NumberConstructor
    ? number
    : K extends BooleanConstructor
      ? boolean
      : K extends [infer Item]
        ? Value<Item>[]
        : Fields<K>

export type Fields<S> = {
  [Name in keyof S as Name extends `${string}?` ? never : Name]: Value<S[Name]>
} & { [Name in keyof S as Name extends `${infer Optional}?` ? Optional : never]?: Value<S[Name]> }

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const findFault = (kind: Kind, value: unknown, name: string): string[] => {
  if (Array.isArray(kind)) {
    if (!Array.isArray(value)) return [`${name} is no list`]
    return value.flatMap((item, index) => findFault(kind[0], item, `${name} ${index}`))
  }
  if (kind instanceof RegExp) {
    return typeof value === 'string' && kind.test(value) ? [] : [`${name} is not like ${kind}`]
  }
  if (typeof kind === 'object') return findFaults(kind, value, name)
  const type = kind.name.toLowerCase()
  return typeof value === type ? [] : [`${name} is no ${type}`]
}

/** What is wrong with the fields of `value`, in words. */
export const findFaults = (shape: Shape, value: unknown, name: string): string[] => {
  if (!isRecord(value)) return [`${name} is no record`]
  const known = new Set(Object.keys(shape).map(key => key.replace('?', '')))
  const unknown = Object.keys(value).filter(key => !known.has(key))
  const wrong = Object.entries(shape).flatMap(([key, kind]) => {
    const field = key.replace('?', '')
    const isOptional = key !== field
    if (isOptional && value[field] === null) return []
    if (value[field] !== undefined) return findFault(kind, value[field], `${name} ${field}`)
    return isOptional ? [] : [`${name} ${field} is missing`]
  })
  return [...unknown.map(key => `${name} ${key} is unknown`), ...wrong]
}
