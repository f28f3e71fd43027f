/**
 * Tells whether a chosen id is among the options.
 */
export const hasId = (options: { id: string }[], chosen: string) =>
  options.some(({ id }) => id === chosen)
