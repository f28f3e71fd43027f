import { loadEnv } from 'vite'
import { defaultSettings, type Settings } from '../src/helpers/settings/defaultSettings.ts'

/** The settings of this build: the environment's, then those of `.env`, then the defaults. */
export const readSettings = (mode: string): Settings => {
  const variables = Object.entries(loadEnv(mode, process.cwd(), ''))
  const given = variables.filter(([name]) => Object.hasOwn(defaultSettings, name))
  return { ...defaultSettings, ...Object.fromEntries(given) }
}
