import { getOwn } from '@/helpers/records/getOwn'
import { settings } from '@/helpers/settings/settings'

/** The brands as the keys of tables in which they differ. */
const BrandKey = {
  ORLAN: 'orlan',
  ZARN: 'zarn',
  PIREX: 'pirex',
  RUDOZUZER: 'rudozuzer',
} as const

type BrandKey = (typeof BrandKey)[keyof typeof BrandKey]

/** What differs between brands: only those that differ have an entry. */
type BrandTable<Config> = { default: Config } & { [Key in BrandKey]?: Config }

/** The brand of this app; nothing when it is none of the four. */
const getBrandKey = () => getOwn<BrandKey>(BrandKey, settings.APP_NAME.toUpperCase())

/** This brand's entry of a table, else the default one. */
export const getBrandConfig = <Config>(table: BrandTable<Config>): Config => {
  const key = getBrandKey()
  return (key && table[key]) ?? table.default
}
