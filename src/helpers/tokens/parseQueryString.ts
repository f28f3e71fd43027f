import { decodePart } from '@/helpers/navigation/decodePart'

/** The values of an address's query, by name; the last one counts. */
export const parseQueryString = (query: string): Record<string, string> => {
  const parts = query.replace(/^\?/, '').split('&')
  const pairs = parts.flatMap(part => {
    const [name, ...value] = part.split('=')
    return name !== undefined && value.length
      ? [[name, decodePart(value.join('=').replaceAll('+', ' '))]]
      : []
  })
  return Object.fromEntries(pairs)
}
