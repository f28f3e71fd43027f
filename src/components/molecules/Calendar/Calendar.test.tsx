import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { Calendar } from './Calendar'

test.each([
  ['en-US', 'SMTWTFS'],
  ['fr-FR', 'LMMJVSD'],
  ['keys', 'SMTWTFS'],
])('in %s the days of the week are %s', async (locale, initials) => {
  const page = await render(<Calendar locale={locale} value={new Date(2023, 1, 10)} />)
  await expect.element(page.getByText('20', { exact: true })).toBeInTheDocument()
  const headings = [...page.container.querySelectorAll('abbr[title]')]
  expect(headings.map(({ textContent }) => textContent).join('')).toBe(initials)
})

test('gives the chosen day as a local midnight', async () => {
  const onChange = vi.fn()
  const page = await render(<Calendar value={new Date(2023, 1, 10)} onChange={onChange} />)
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'March 26, 2023' }).click()
  expect(onChange.mock.calls).toEqual([[new Date(2023, 2, 26)]])
})
