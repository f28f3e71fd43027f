import { deleteGlobalMessage, type GenericSchema, safeParse, setGlobalMessage } from 'valibot'

/** A list leaves out, without a word, what can't be used. */
const findShortLists = (sent: unknown, read: unknown, path = ''): string[] => {
  if (typeof sent !== 'object' || !sent || typeof read !== 'object' || !read) return []
  const isList = Array.isArray(sent)
  if (isList && Array.isArray(read) && read.length < sent.length) return [`${path} is read in part`]
  return Object.entries(read).flatMap(([key, value]) =>
    findShortLists(Reflect.get(sent, key), value, isList ? `${path}[]` : `${path}.${key}`),
  )
}

/**
 * For tests: what a description of answers gets wrong, judged by samples of them. It names fields
 * that no sample has, or that come in another form; to the app both look like fields left empty.
 * And it names lists of which the app would miss something.
 */
export const findMisreadFields = (description: GenericSchema, ...samples: unknown[]) => {
  const read = new Set<string>()
  const sent = new Set<string>()
  const misread = new Set<string>()
  let current = ''

  const watch = (value: unknown, path: string): unknown => {
    if (typeof value !== 'object' || value === null) return value
    return new Proxy(value, {
      has: (record, key) => {
        const field = `${path}.${String(key)}`
        read.add(field)
        if (key in record) sent.add(field)
        return key in record
      },
      get: (record, key) => {
        const field = Reflect.get(record, key)
        if (!Object.hasOwn(record, key)) return field
        current = Array.isArray(record) ? `${path}[]` : `${path}.${String(key)}`
        return watch(field, current)
      },
    })
  }

  // Also hears of what a fallback hides.
  setGlobalMessage(({ kind, expected, received }) => {
    if (kind === 'schema' && received !== 'null' && received !== '""') {
      misread.add(`${current} is ${received}, not ${expected}`)
    }
    return ''
  })
  const shortLists = samples.flatMap(sample =>
    findShortLists(sample, safeParse(description, watch(sample, '')).output),
  )
  deleteGlobalMessage()

  const missing = [...read].filter(field => !sent.has(field))
  return [...missing.map(field => `${field} is never sent`), ...misread, ...shortLists]
}
