import loaders from 'virtual:texts'
import { getOwn } from '@/helpers/records/getOwn'
import type { Texts } from './fillTexts'

const reference = 'en-US'
/** What the first page needs: the texts of `Core`, and those that all modules share. */
const firstTexts = new Map<string, Texts>()
const allTexts = new Map<string, Texts>()

/** For translators: every text is its key. */
const showKeys = (texts: Texts): Texts =>
  JSON.parse(JSON.stringify(texts), (key, value) => (typeof value === 'string' ? key : value))

const load = async (languageCode: string, isComplete: boolean): Promise<Texts> => {
  const language = getOwn(loaders, languageCode) ?? loaders[reference]
  try {
    const [first, others] = await Promise.all([
      language.first(),
      isComplete ? language.others() : undefined,
    ])
    const { shared, modules } = first.default
    const texts = { shared, modules: { ...modules, ...others?.default.modules } }
    const shown = languageCode === 'keys' ? showKeys(texts) : texts
    const memory = isComplete ? allTexts : firstTexts
    memory.set(languageCode, shown)
    return shown
  } catch {
    // Not kept: the next page tries again.
    if (language === loaders[reference]) return { shared: {}, modules: {} }
    return load(reference, isComplete)
  }
}

/** Loads a language; one without texts of its own speaks the reference. */
export const loadTexts = (languageCode: string) => load(languageCode, true)
export const loadFirstTexts = (languageCode: string) => load(languageCode, false)

/** The texts of a language that a module's pages need, once they have been loaded. */
export const getTexts = (languageCode: string, moduleId = 'Core') =>
  allTexts.get(languageCode) ?? (moduleId === 'Core' ? firstTexts.get(languageCode) : undefined)
