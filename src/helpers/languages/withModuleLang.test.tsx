/*
 * Checks which language a wrapped component speaks: the one in which it appeared, until
 * `switchTexts` is called. Each change of language makes a new store, and `loadTexts` is awaited
 * where a page has to show its texts at once.
 */
import { act } from 'react'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { speakForTest } from './speakForTest'
import { loadTexts } from './texts'
import type { LangProps } from './types'
import { switchTexts } from './useTexts'
import { withModuleLang } from './withModuleLang'

const Page = ({ label, languageCode }: LangProps<'Faq', 'FaqCategoryDetails'>) => (
  <h1 lang={languageCode}>
    {label('Ref: Page title')}, {label('today')}
  </h1>
)
const PageWithTexts = withModuleLang('Faq', ['FaqCategoryDetails'])(Page)

test('shows a page once its texts are loaded, later pages at once, all in the language of their start', async () => {
  speakForTest('en-US')
  const first = await render(<PageWithTexts />)
  await expect.element(first.getByText('Questions, Today')).toBeVisible()

  speakForTest('keys')
  await first.rerender(<PageWithTexts />)
  // The texts stay those of the start, but `languageCode` is read at each render.
  await expect.element(first.getByText('Questions, Today')).toHaveAttribute('lang', 'keys')

  await loadTexts('keys')
  const second = await render(<PageWithTexts />)
  // No waiting here: the texts are in memory, so the first render has them.
  expect(second.container.textContent).toBe('Ref: Page title, today')
})

test('what another window has chosen is spoken at once, with the texts of the reference where it has none', async () => {
  speakForTest('keys')
  const page = await render(<PageWithTexts />)
  speakForTest('en-GB')
  await loadTexts('en-GB')
  // `act` applies the new state before the text is read.
  await act(async () => switchTexts())
  expect(page.container.textContent).toBe('Questions, Today')
})
