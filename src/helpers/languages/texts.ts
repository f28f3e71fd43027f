import loaders from 'virtual:texts'
import { getOwn } from '@/helpers/records/getOwn'
import type { Texts } from './fillTexts'

const reference = 'en-US'
const inMemory = new Map<string, Texts>()

/** For translators: every text is its key. */
const showKeys = (texts: Texts): Texts =>
  JSON.parse(JSON.stringify(texts), (key, value) => (typeof value === 'string' ? key : value))

/** The texts of a language, once they have been loaded. */
export const getTexts = (languageCode: string) => inMemory.get(languageCode)

/** Loads a language; one without texts of its own speaks the reference. */
export const loadTexts = async (languageCode: string): Promise<Texts> => {
  const load = getOwn(loaders, languageCode) ?? loaders[reference]
  try {
    const { default: texts } = await load()
    const shown = languageCode === 'keys' ? showKeys(texts) : texts
    inMemory.set(languageCode, shown)
    return shown
  } catch {
    // Not kept: the next page tries again.
    return load === loaders[reference] ? { shared: {}, modules: {} } : loadTexts(reference)
  }
}
