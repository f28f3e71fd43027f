/** Lays kept fields over the initial state, but no locks: their calls have ended with the page. */
export const layKeptOver = <Slice extends object>(
  initial: Slice,
  kept: object,
  neverRestored: readonly string[] = [],
): Slice => {
  const restored = Object.entries(kept).filter(
    ([field]) => field !== 'locks' && !neverRestored.includes(field),
  )
  return { ...initial, ...Object.fromEntries(restored) }
}
