/** What was kept goes over the initial state, whose locks hold: no call outlives its page. */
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
