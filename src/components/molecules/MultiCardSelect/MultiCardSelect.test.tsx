/*
 * Taps cards in a browser and compares what onChange reports with what the buttons show. Options
 * and reports are both written in shorthand, one letter for a card, to keep the tables of cases
 * short. The later tests cover choices made without a tap and the cards behind "See more".
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { MultiCardSelect, type MultiCardSelectProps } from './MultiCardSelect'

const onChange = vi.fn()
// The spy is shared by the tests, and calls left from one would show up in the reports of the
// next.
beforeEach(() => onChange.mockClear())

const toOptions = (values: string) => [...values].map(value => ({ value, label: `Card ${value}` }))

const renderCards = (settings: Partial<MultiCardSelectProps>, values = 'abc') =>
  render(<MultiCardSelect options={toOptions(values)} onChange={onChange} {...settings} />)

/**
 * Writes a report as value, sign and whole selection: "b+ab" means that b was added and a and b
 * are now chosen, "a-" that a was taken back and nothing is left.
 */
const getReports = () =>
  onChange.mock.calls.map(([{ value, isSelected, allSelected }]) =>
    [value, isSelected ? '+' : '-', ...allSelected].join(''),
  )

test.each<[string, Partial<MultiCardSelectProps>, string[]]>([
  ['several', {}, ['a+a', 'b+ab', 'a-b']],
  ['one', { isMultiple: false }, ['a+a', 'b+b', 'a+a']],
  [
    'one that stays',
    { isMultiple: false, preventUnselect: true, values: ['a'] },
    ['a+a', 'b+b', 'a+a'],
  ],
  ['one, taken back', { isMultiple: false, values: ['a'] }, ['a-', 'b+b', 'a+a']],
])('choosing %s: a, b, then a again', async (_, settings, reports) => {
  const page = await renderCards(settings)
  for (const value of 'aba') await page.getByRole('button', { name: `Card ${value}` }).click()
  expect(getReports()).toEqual(reports)
  // Cutting the first two characters off the last report leaves the selection: "a-b" becomes "b".
  // This works with one pressed card, as in these cases.
  const pressed = page.getByRole('button', { pressed: true }).elements()
  expect(pressed.map(({ textContent }) => textContent)).toEqual([
    `Card ${reports.at(-1)?.slice(2)}`,
  ])
})

test.each<[string, Partial<MultiCardSelectProps>, string, string[]]>([
  ['the only option chooses itself', { preventUnselect: true, values: [''] }, 'a', ['a+a']],
  ['one of two options waits for a tap', { preventUnselect: true }, 'ab', []],
  ['given values are reported on demand', { selectOnLoad: true, values: ['b'] }, 'ab', ['b+b']],
])('%s', async (_, settings, options, reports) => {
  await renderCards({ isMultiple: false, ...settings }, options)
  expect(getReports()).toEqual(reports)
})

test('five options: four and "See more", which leads to the fifth', async () => {
  const page = await renderCards({ name: 'sizes' }, 'abcde')
  const more = page.getByRole('button', { name: 'See more sizes', expanded: false })
  await expect.element(more).toBeVisible()
  // Four cards and the toggle: the default limit of 5 keeps one place for "See more".
  expect(page.getByRole('button').elements()).toHaveLength(5)

  await more.click()
  await expect.element(page.getByRole('button', { name: 'Card e' })).toHaveFocus()
  const less = page.getByRole('button', { name: 'See less sizes', expanded: true })
  await less.click()
  // It is the same button element with another label, so the focus stays on it.
  await expect.element(more).toHaveFocus()

  await page.rerender(<MultiCardSelect options={toOptions('abcd')} onChange={onChange} />)
  await expect.element(more).not.toBeInTheDocument()
  expect(page.getByRole('button').elements()).toHaveLength(4)
})

// The reduced list is a, b, c, d and f: the first four, and f because it is chosen.
test('"See more" hides nothing that is chosen', async () => {
  const page = await renderCards({ values: ['f'] }, 'abcdef')
  await expect.element(page.getByRole('button', { name: 'Card f' })).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'Card e' })).not.toBeInTheDocument()
  // Here f has index 4, the place that takes the focus once the list is expanded. It must not do
  // so while the list is reduced.
  expect(document.activeElement).toBe(document.body)
})
