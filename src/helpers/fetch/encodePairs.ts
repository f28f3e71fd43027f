export type Pair = [name: string, value: unknown]

/** Names and values as queries and forms carry them. */
export const encodePairs = (pairs: Pair[]) =>
  pairs.map(pair => pair.map(part => encodeURIComponent(String(part))).join('=')).join('&')
