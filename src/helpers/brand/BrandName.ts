/** The brands as people read them. */
export const BrandName = {
  ORLAN: 'Orlan',
  ZARN: 'Zarn',
  PIREX: 'Pirex',
  RUDOZUZER: 'Rudozuzer',
} as const

export type BrandName = (typeof BrandName)[keyof typeof BrandName]
