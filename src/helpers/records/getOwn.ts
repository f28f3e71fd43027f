/** Looks up a name that came from outside, which may be that of something every object inherits. */
export const getOwn = <Value>(record: Record<string, Value>, name: string): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined
