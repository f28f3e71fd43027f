/*
 * Checks when the search bar reports its text and how it folds on a narrow screen. A small page
 * keeps the text as a real caller would, and a mock records each report. Most tests fake the
 * timers, so that the pause of the user is exact.
 */
import '@/components/styles/global.css'
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SearchBar, type SearchBarProps } from './SearchBar'

const handleChange = vi.fn()

const Page = (props: Partial<SearchBarProps>) => {
  const [text, setText] = useState('')
  return (
    <SearchBar
      searchString={text}
      handleChange={next => {
        handleChange(next)
        setText(next)
      }}
      {...props}
    />
  )
}

beforeEach(async () => {
  handleChange.mockClear()
  // The width of a phone; the last test widens the page, so it is set anew each time.
  await browser.viewport(375, 667)
})

test('shows each key at once and reports when the user pauses', async () => {
  vi.useFakeTimers()
  const page = await render(<Page />)
  const field = page.getByRole('searchbox', { name: 'Search' })
  await userEvent.type(field, 'sou')
  // The pause is 333 ms. The 'p' comes after 332 and starts it again, so after another 332 nothing
  // is reported yet, and the next millisecond reports 'soup' once.
  vi.advanceTimersByTime(332)
  await userEvent.type(field, 'p')
  vi.advanceTimersByTime(332)
  expect(handleChange).not.toHaveBeenCalled()
  await expect.element(field).toHaveValue('soup')
  vi.advanceTimersByTime(1)
  expect(handleChange).toHaveBeenCalledExactlyOnceWith('soup')
  await expect.element(field).toHaveValue('soup')
})

test('does not wait when the user is done', async () => {
  vi.useFakeTimers()
  const page = await render(<Page />)
  await userEvent.type(page.getByRole('searchbox'), 'soup{Enter}')
  expect(handleChange).toHaveBeenLastCalledWith('soup')
  await page.getByRole('button', { name: 'Clear' }).click()
  expect(handleChange).toHaveBeenLastCalledWith('')
  // Nothing may be left waiting: Enter and Clear have made the two calls, and a timer still
  // running would add a third.
  vi.runAllTimers()
  expect(handleChange).toHaveBeenCalledTimes(2)
})

test('reports what was typed last before the page was left', async () => {
  const page = await render(<Page />)
  await page.getByRole('searchbox').fill('soup')
  await page.unmount()
  expect(handleChange).toHaveBeenCalledExactlyOnceWith('soup')
})

test('folds away on phones beside other controls', async () => {
  const onOpenSearchBar = vi.fn()
  const page = await render(
    <Page collapsible right={<b>Category</b>} onOpenSearchBar={onOpenSearchBar} />,
  )
  const field = page.getByRole('searchbox')
  const opener = page.getByRole('button', { name: 'Search' })
  // The field is in the page even when folded, but a search by role leaves out what is hidden.
  await expect.element(field).not.toBeInTheDocument()

  await opener.click()
  expect(onOpenSearchBar).toHaveBeenCalledOnce()
  await expect.element(field).toHaveFocus()
  await expect.element(page.getByText('Category')).not.toBeVisible()

  // Keeps a slow run from reporting 'soup' before the click on Close.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  await userEvent.keyboard('soup')
  await page.getByRole('button', { name: 'Close' }).click()
  vi.runAllTimers()
  vi.useRealTimers()
  // Closing drops the text that was still waiting and reports the empty one alone.
  expect(handleChange).toHaveBeenCalledExactlyOnceWith('')
  await expect.element(opener).toHaveFocus()

  // The bar is still folded, yet a wide page shows everything.
  await browser.viewport(768, 667)
  await expect.element(field).toBeVisible()
  await expect.element(page.getByText('Category')).toBeVisible()
})
