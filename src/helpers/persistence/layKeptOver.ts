/** Whether a list is still a list, and a record a record: whatever else was kept is damaged. */
const isSound = (initial: unknown, kept: unknown) =>
  !(initial instanceof Object) ||
  (kept instanceof Object && Array.isArray(kept) === Array.isArray(initial))

/** Lays kept fields over the initial state, but no locks: their calls have ended with the page. */
export const layKeptOver = <Slice extends object>(
  initial: Slice,
  kept: object,
  neverRestored: readonly string[] = [],
): Slice => {
  const fields = new Map<string, unknown>(Object.entries(initial))
  const restored = Object.entries(kept).filter(
    ([field, value]) =>
      field !== 'locks' && !neverRestored.includes(field) && isSound(fields.get(field), value),
  )
  return { ...initial, ...Object.fromEntries(restored) }
}
