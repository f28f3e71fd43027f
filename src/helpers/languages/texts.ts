import loaders from 'virtual:texts'
import { getOwn } from '@/helpers/records/getOwn'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import type { Texts } from './fillTexts'

const reference = 'en-US'
/** With the time that the reference takes, nobody waits longer than three. */
const secondsToWait = 2

/** What the first page needs: the texts of `Core`, and those that all modules share. */
const firstTexts = new Map<string, Texts>()
/** Those of the other modules, and again those that all share. */
const moduleTexts = new Map<string, Texts>()
/** Languages for which the reference stands in until they are there. */
const lateLanguages = new Set<string>()
const followers = new Set<() => void>()

/** For translators: every text is its key. */
const showKeys = (texts: Texts): Texts =>
  JSON.parse(JSON.stringify(texts), (key, value) => (typeof value === 'string' ? key : value))

const tellFollowers = () => {
  for (const follow of followers) follow()
}

const keep = (memory: Map<string, Texts>, languageCode: string, texts: Texts) => {
  if (memory.has(languageCode)) return
  memory.set(languageCode, languageCode === 'keys' ? showKeys(texts) : texts)
  tellFollowers()
}

/** A language without texts of its own speaks the reference. */
const fetchTexts = async (languageCode: string, isComplete: boolean) => {
  const language = getOwn(loaders, languageCode) ?? loaders[reference]
  const [first, others] = await Promise.all([
    language.first(),
    isComplete ? language.others() : undefined,
  ])
  const { shared } = first.default
  keep(firstTexts, languageCode, first.default)
  if (others) keep(moduleTexts, languageCode, { shared, modules: others.default.modules })
  return true
}

const load = async (languageCode: string, isComplete: boolean) => {
  if ((isComplete ? moduleTexts : firstTexts).has(languageCode)) return true
  if (await withTimeLimit(secondsToWait, fetchTexts(languageCode, isComplete))) return true
  await withTimeLimit(secondsToWait, fetchTexts(reference, isComplete))
  lateLanguages.add(languageCode)
  tellFollowers()
  return false
}

/** Ends in any case, with whether the language is there. If not, the reference stands in for it. */
export const loadTexts = (languageCode: string) => load(languageCode, true)
export const loadFirstTexts = (languageCode: string) => load(languageCode, false)

/** The texts that a module's pages can show now, once there are some. */
export const getTexts = (languageCode: string, moduleId = 'Core') => {
  const memory = moduleId === 'Core' ? firstTexts : moduleTexts
  const standIn = lateLanguages.has(languageCode) ? memory.get(reference) : undefined
  return memory.get(languageCode) ?? standIn
}

/** The language that pages really speak where this one was chosen. */
export const getSpokenLanguage = (languageCode: string) =>
  lateLanguages.has(languageCode) && !firstTexts.has(languageCode) ? reference : languageCode

/** Calls back when there are more texts, until what it returns is called. */
export const followTexts = (follow: () => void) => {
  followers.add(follow)
  return () => {
    followers.delete(follow)
  }
}
