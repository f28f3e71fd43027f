import { afterEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { sharedDefaultState } from '@/helpers/store/sharedReducer'
import type { Texts } from './fillTexts'
import { getSpokenLanguage } from './texts'
import type { LangProps } from './types'
import { withModuleLang } from './withModuleLang'

type Answer = () => Promise<{ default: Texts }>

const { language, answers } = vi.hoisted(() => ({
  language: { currentLanguageCode: '' },
  answers: new Map<string, Answer>(),
}))
vi.mock('@/helpers/store/store', () => ({
  store: { getState: () => ({ Shared: { ...sharedDefaultState, language } }) },
}))
vi.mock('@/helpers/timers/waitSeconds', () => ({
  waitSeconds: (seconds: number) => new Promise(resolve => setTimeout(resolve, seconds * 20)),
}))
vi.mock('virtual:texts', () => {
  const load = (name: string) => () => answers.get(name)?.() ?? Promise.reject(new Error(name))
  const toLoaders = (code: string) => [
    code,
    { first: load(`${code} first`), others: load(`${code} others`) },
  ]
  return { default: Object.fromEntries(['en-US', 'de-DE', 'fr-FR', 'it-IT'].map(toLoaders)) }
})

const give = (name: string, title: string) => {
  const tables = { FaqCategories: { 'Ref: Page title': title } }
  answers.set(name, async () => ({ default: { shared: {}, modules: { Faq: tables } } }))
}
const Page = withModuleLang('Faq', ['FaqCategories'])(
  ({ label }: LangProps<'Faq', 'FaqCategories'>) => label('Ref: Page title'),
)
const open = async (code: string) => {
  language.currentLanguageCode = code
  const { container } = await render(<Page />)
  return expect.poll(() => container.textContent)
}

afterEach(() => answers.clear())

test('without any texts a page shows no keys, and asks until it has some', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const text = await open('de-DE')
  await new Promise(resolve => setTimeout(resolve, 150))
  await text.toBe('')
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
    expect(getSpokenLanguage(code)).toBe('en-US')
    give(`${code} first`, '')
    give(`${code} others`, 'Domande')
    await text.toBe('Domande')
    expect(getSpokenLanguage(code)).toBe(code)
  },
)
