import { decodePart } from './decodePart'

/** The values of an address's query, by name; the last one counts. */
export const parseQueryString = (query: string): Record<string, string> => {
  const pairs = query.replace(/^\?/, '').matchAll(/([^&=]*)=([^&]*)/g)
  const decode = (value: string) => decodePart(value.replaceAll('+', ' '))
  return Object.fromEntries(Array.from(pairs, ([, name, value = '']) => [name, decode(value)]))
}
