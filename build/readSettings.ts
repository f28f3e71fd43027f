import { loadEnv } from 'vite'
import { defaultSettings, type Settings } from '../src/helpers/settings/defaultSettings.ts'

/** The settings of this build: the environment's, then those of `.env`, then the defaults. */
export const readSettings = (mode: string): Settings => {
  const environment = loadEnv(mode, process.cwd(), '')
  const isSet = ([name]: [string, string]) => environment[name] !== undefined
  const names = Object.entries(defaultSettings).filter(isSet)
  return {
    ...defaultSettings,
    ...Object.fromEntries(names.map(([name]) => [name, environment[name]])),
  }
}
