/** Numbers that look random, and are the same for the same seed. */
export const createRandom = (seed: number) => {
  let state = seed
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  return {
    happens: (chance: number) => next() < chance,
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)],
  }
}

export type Random = ReturnType<typeof createRandom>
