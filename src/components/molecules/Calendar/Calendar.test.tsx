/*
 * Tests the calendar in a browser: loading on demand, headings by language, the chosen day, and
 * the keyboard. The view arrives after the first render, so the tests wait for something in it
 * before they look at the page directly. Dates are fixed in 2023, so nothing depends on today.
 */
import { expect, test, vi } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Calendar } from './Calendar'

// Has to run before the other tests here: once the browser has imported the view, it would not
// request it again, and blocking it would change nothing.
test('says in its place that it could not be loaded, and comes when it is asked for again', async () => {
  // Every call replaces the whole list, so a call without arguments lifts the block.
  const block = (...urls: string[]) => cdp().send('Network.setBlockedURLs', { urls })
  await cdp().send('Network.enable')
  await block('*/CalendarView.tsx*')
  const page = await render(<Calendar value={new Date(2023, 1, 10)} />)
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrong')
  await block()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByText('February 2023')).toBeVisible()
})

// Portuguese has four different initials, D, S, T and Q, which is just enough for single letters.
// Vietnamese has two, T and C, and gets the short names.
test.each([
  ['en-US', 'SMTWTFS'],
  ['fr-FR', 'LMMJVSD'],
  ['en-GB', 'MTWTFSS'],
  ['pt-PT', 'DSTQQSS'],
  ['vi-VN', 'Thứ 2Thứ 3Thứ 4Thứ 5Thứ 6Thứ 7CN'],
  ['keys', 'SMTWTFS'],
])('in %s the days of the week are %s', async (locale, initials) => {
  const page = await render(<Calendar locale={locale} value={new Date(2023, 1, 10)} />)
  // `querySelectorAll` doesn't wait, so the days have to be there first. Without `exact`, "2023"
  // would match too.
  await expect.element(page.getByText('20', { exact: true })).toBeInTheDocument()
  const headings = [...page.container.querySelectorAll('abbr[title]')]
  expect(headings.map(({ textContent }) => textContent).join('')).toBe(initials)
})

test('gives the chosen day as a local midnight', async () => {
  const onChange = vi.fn()
  const page = await render(<Calendar value={new Date(2023, 1, 10)} onChange={onChange} />)
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'March 26, 2023' }).click()
  // Comparing all calls also shows that there was one, with the day as its single argument.
  expect(onChange.mock.calls).toEqual([[new Date(2023, 2, 26)]])
})

test('says which day is chosen, and keeps the focus at the last month', async () => {
  const page = await render(
    <Calendar value={new Date(2023, 1, 10)} maxDate={new Date(2023, 2, 6)} />,
  )
  await expect
    .element(page.getByRole('button', { pressed: true }))
    .toHaveAccessibleName('February 10, 2023')
  const next = page.getByRole('button', { name: 'Next' })
  next.element().focus()
  // Leads to March, the month of `maxDate`, where the arrow is disabled. The second Enter must do
  // nothing, and Tab must go on from the bar around the arrows and not from the top of the page.
  await userEvent.keyboard('{Enter}')
  await expect.element(next).toBeDisabled()
  await userEvent.keyboard('{Enter}{Tab}')
  await expect.element(page.getByRole('button', { name: 'Previous' })).toHaveFocus()
  await expect.element(page.getByText('March 2023')).toBeVisible()
})

test('answers to the arrow keys, past days that are closed and into other months', async () => {
  const page = await render(
    <Calendar
      value={new Date(2023, 1, 10)}
      maxDate={new Date(2023, 2, 6)}
      tileDisabled={({ date }) => date.getDay() % 6 === 0}
    />,
  )
  const day = (name: string) => page.getByRole('button', { name: `${name}, 2023` })
  await day('February 27').click()
  // February 27 is a Monday. Left skips Sunday and Saturday to Friday 24, down adds seven days to
  // reach March 3, and right skips the weekend to March 6. That is the last day allowed, so
  // another right stays there.
  for (const [key, name] of [
    ['{ArrowLeft}', 'February 24'],
    ['{ArrowDown}', 'March 3'],
    ['{ArrowRight}', 'March 6'],
    ['{ArrowRight}', 'March 6'],
    ['{ArrowUp}', 'February 27'],
  ] as const) {
    await userEvent.keyboard(key)
    await expect.element(day(name)).toHaveFocus()
  }
})
