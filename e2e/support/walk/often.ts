/** The way to an order is long: some of its steps are taken whenever they can be. */
export const often = (kind: RegExp) => Array<RegExp>(8).fill(kind)
