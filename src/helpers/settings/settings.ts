import { defaultSettings, type Settings } from './defaultSettings'

/** The index page carries the settings, so that one build can be served as any brand. */
const readSettings = (): Settings => {
  const text = globalThis.document?.getElementById('settings')?.textContent
  return { ...defaultSettings, ...(text ? (JSON.parse(text) as Partial<Settings>) : {}) }
}

export const settings = readSettings()
