import type { BrandKey } from './BrandKey'
import { getBrandKey } from './getBrandKey'

/** What differs between brands: only those that differ have an entry. */
type BrandTable<Config> = { default: Config } & { [Key in BrandKey]?: Config }

/** This brand's entry of a table, else the default one. */
export const getBrandConfig = <Config>(table: BrandTable<Config>): Config => {
  const key = getBrandKey()
  return (key && table[key]) ?? table.default
}
