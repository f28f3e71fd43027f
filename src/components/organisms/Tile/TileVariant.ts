/**
 * Each value is also the name of the tile's style class.
 */
export const TileVariant = { STANDARD: 'standard', BIG: 'big' } as const
export type TileVariant = (typeof TileVariant)[keyof typeof TileVariant]
