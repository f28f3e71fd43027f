/** The brands as the keys of tables in which they differ. */
export const BrandKey = {
  ORLAN: 'orlan',
  ZARN: 'zarn',
  PIREX: 'pirex',
  RUDOZUZER: 'rudozuzer',
} as const

export type BrandKey = (typeof BrandKey)[keyof typeof BrandKey]
