/*
 * Checks what a page shows while the texts of its language can't be had, and that it changes once
 * they arrive. The loaders answer from a map that a test fills as it goes, so a load that failed
 * can succeed at a later try. Loaded texts stay in memory from one test to the next. So the test
 * without any texts has to come first, and each case has a language of its own.
 */
import loaders from 'virtual:texts'
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import type { Texts } from './fillTexts'
import { speakForTest } from './speakForTest'
import { getSpokenLanguage } from './texts'
import type { LangProps } from './types'
import { withModuleLang } from './withModuleLang'

type Answer = () => Promise<{ default: Texts }>

const answers = new Map<string, Answer>()

beforeEach(() => {
  answers.clear()
  // A name without an answer is refused at once, like a fetch that fails.
  const answer = (name: string) => answers.get(name)?.() ?? Promise.reject(new Error(name))
  for (const [code, language] of Object.entries(loaders)) {
    vi.spyOn(language, 'first').mockImplementation(() => answer(`${code} first`))
    vi.spyOn(language, 'others').mockImplementation(() => answer(`${code} others`))
  }
  // Fifty times as fast.
  const wait: (then: () => void, time: number) => ReturnType<typeof setTimeout> = setTimeout
  // `wait` holds the real timer, or the replacement would call itself. A time of 5000 becomes 100.
  vi.spyOn(window, 'setTimeout').mockImplementation((then, time = 0) => wait(then, time / 50))
})

const give = (name: string, title: string) => {
  const tables = { FaqCategories: { 'Ref: Page title': title } }
  answers.set(name, async () => ({ default: { shared: {}, modules: { Faq: tables } } }))
}
const Page = withModuleLang('Faq', ['FaqCategories'])(
  ({ label }: LangProps<'Faq', 'FaqCategories'>) => label('Ref: Page title'),
)
const open = async (code: string) => {
  speakForTest(code)
  const { container } = await render(<Page />)
  return expect.poll(() => container.textContent)
}

test('without any texts a page shows no keys, and asks until it has some', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const text = await open('de-DE')
  // Longer than the five seconds between two tries, so the page goes on asking without an answer.
  await waitSeconds(7)
  await text.toBe('')
  // This title is never shown, as the page reads those of `others`, but both loads must succeed
  // before any text is kept.
  give('de-DE first', '')
  give('de-DE others', 'Fragen')
  await text.toBe('Fragen')
})

test.each([
  ['fails', 'fr-FR', () => Promise.reject(new Error('offline'))],
  ['never arrives', 'it-IT', () => new Promise<never>(() => {})],
])(
  'a page whose language %s speaks English, and says so, until it is there',
  async (_, code, answer) => {
    vi.spyOn(console, 'error').mockReturnValue()
    give('en-US first', '')
    give('en-US others', 'Questions')
    answers.set(`${code} first`, answer)
    const text = await open(code)
    await text.toBe('Questions')
    // The reference counts as spoken only until the first texts of the language are there.
    expect(getSpokenLanguage(code)).toBe('en-US')
    give(`${code} first`, '')
    give(`${code} others`, 'Domande')
    await text.toBe('Domande')
    expect(getSpokenLanguage(code)).toBe(code)
  },
)
