import { loadEnv } from 'vite'
import { BrandName } from '../src/helpers/brand/BrandName.ts'
import { getOwn } from '../src/helpers/records/getOwn.ts'
import { defaultSettings, type Settings } from '../src/helpers/settings/defaultSettings.ts'

/** The name as the folders of the icons have it. */
const readBrand = (name: string) => {
  const brand = getOwn<BrandName>(BrandName, name.toUpperCase())
  if (brand) return brand
  throw new Error(`APP_NAME is "${name}". It can be ${Object.values(BrandName).join(', ')}.`)
}

/** The settings of this build: the environment's, then those of `.env`, then the defaults. */
export const readSettings = (mode: string): Settings => {
  const variables = Object.entries(loadEnv(mode, process.cwd(), ''))
  const given = variables.filter(([name]) => Object.hasOwn(defaultSettings, name))
  const settings = { ...defaultSettings, ...Object.fromEntries(given) }
  return { ...settings, APP_NAME: readBrand(settings.APP_NAME) }
}
