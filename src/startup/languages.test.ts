/*
 * Holds every translation file against the en-US file beside it. Each file is flattened into rows,
 * which are compared for missing texts, texts still in English, differing placeholders and names
 * that English lacks. The glob serves only for its paths; the contents are read separately as
 * text. Faults are gathered over all files before the one assertion, so a single run lists them
 * all.
 */
import { expect, test } from 'vitest'
import { commands } from 'vitest/browser'
import { languages } from '@/modules/Core/config/languages'
import sharedWithEnglish from './sharedWithEnglish.json'

type Rows = Record<string, string>

const paths = Object.keys(
  import.meta.glob(['/src/helpers/languages/shared/*.json', '/src/modules/*/languages/*.json']),
)
const reference = 'en-US'
/**
 * Cuts everything up to the last slash and the ending: "/src/modules/Faq/languages/de-DE.json"
 * gives "de-DE".
 */
const getCode = (path: string) => path.replace(/.*\/|\.json$/g, '')

/** By page and key. */
const readRows = async (path: string): Promise<Rows> => {
  const rows: Rows = {}
  // Walks down nested objects and joins the names on the way: { form: { send: "Go" } } becomes the
  // row "form · send" with the text "Go".
  const add = (value: string | object, names: string[]) => {
    if (typeof value === 'string') rows[names.join(' · ')] = value
    else for (const [name, part] of Object.entries(value)) add(part, [...names, name])
  }
  add(JSON.parse(await commands.readFile(`.${path}`)), [])
  return rows
}

/**
 * Without duplicates and sorted, so that a translation may reorder or repeat them: "{b} of {a},
 * {b}" gives "{a} {b}". A text without any gives "none".
 */
const listPlaceholders = (text: string) =>
  [...new Set(text.match(/\{[^{}]*\}/g))].toSorted().join(' ') || 'none'

/** By language: what reads in it as in English. Names stand under "". */
const sharedWords = new Map(Object.entries(sharedWithEnglish))

const isOnlyEnglish = (text: string, code: string) => {
  if (code.startsWith('en-')) return false
  // Only the words count: "{count} Items:" is reduced to "Items". A text of nothing but
  // placeholders and signs ends up empty and may equal the English one.
  const words = text.replace(/\{[^{}]*\}/g, '').replace(/^[^\p{L}]+|[^\p{L}\p{N}]+$/gu, '')
  const known = ['', code].flatMap(language => sharedWords.get(language) ?? [])
  // Just the text is put in lower case here, so an entry of the JSON list matches only when
  // written in lower case.
  return words !== '' && !known.includes(words.toLowerCase())
}

const findFaults = (english: Rows, rows: Rows, code: string) => [
  ...Object.entries(english).flatMap(([name, text]) => {
    const own = rows[name]
    if (!own?.trim()) return `missing: ${name}`
    if (own === text && isOnlyEnglish(text, code)) return `left in English: ${name}`
    const [wanted, found] = [text, own].map(listPlaceholders)
    return wanted === found ? [] : `placeholders ${found} instead of ${wanted}: ${name}`
  }),
  ...Object.keys(rows)
    .filter(name => !(name in english))
    .map(name => `not in English: ${name}`),
]

test('every language has the rows of English in its own words, each with its placeholders', async () => {
  const offered = languages.map(({ code }) => code).filter(code => !/^en-|^keys$/.test(code))
  // Both sources are needed: an offered language without any file is reported, and a language with
  // a file in one folder must have one in every folder that has en-US.
  const codes = new Set([...offered, ...paths.map(getCode)])
  const faults: string[] = []
  for (const path of paths.filter(name => getCode(name) === reference)) {
    const english = await readRows(path)
    const compare = async (code: string) => {
      const own = path.replace(reference, code)
      if (!paths.includes(own)) return faults.push(`${own}: there is no file`)
      const found = findFaults(english, await readRows(own), code)
      faults.push(...found.map(fault => `${own}: ${fault}`))
    }
    await Promise.all([...codes].map(compare))
  }
  // The files are read side by side, so the order of the faults varies until they are sorted.
  expect(faults.toSorted()).toEqual([])
})
