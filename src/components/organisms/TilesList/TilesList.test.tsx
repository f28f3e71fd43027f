/*
 * Checks in a real browser which entries `TilesList` shows when it has sections: which are open at
 * first, what a click changes, what survives a new render and how nested sections divide their
 * entries. The helpers build entries whose id is also their title and sections that pick entries
 * by the start of that id, so the expected lists can be read off the names.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { TilesList } from './TilesList'
import type { ListPageSection, TileItem } from './types'

const toItems = (...titles: string[]) => titles.map(title => ({ id: title, title }))
const items = toItems('a1', 'b1', 'b2', 'c1')

const section = (name: string, settings: Partial<ListPageSection<TileItem>> = {}) => ({
  title: name.toUpperCase(),
  filter: (all: TileItem[]) => all.filter(({ id }) => id.startsWith(name)),
  ...settings,
})
/**
 * No id starts with 'none', so that section draws nothing, yet it keeps its index: 'b' stays at 2
 * and 'c' at 3.
 */
const sections = [section('a'), section('none'), section('b'), section('c')]

/**
 * Entries of closed sections are not in the page at all, so they are missing here.
 */
const getShown = () =>
  page
    .getByRole('listitem')
    .elements()
    .map(element => element.textContent)
const toggle = (name: string) => page.getByRole('button', { name }).click()

test('one section at a time is open, and opening it is reported', async () => {
  const config = { collapsibleSections: true, singleExpandedSection: true }
  const onExpand = vi.fn()
  const withReport = [...sections.slice(0, 3), section('c', { onExpand })]
  const { rerender } = await render(
    <TilesList items={items} sections={withReport} config={config} />,
  )
  // With a single open section, only the one at index 0 starts open.
  expect(getShown()).toEqual(['a1'])
  await toggle('C')
  expect(getShown()).toEqual(['c1'])
  expect(onExpand).toHaveBeenCalledOnce()

  // Other entries under the same titles leave the open section as it is.
  const more = toItems('a1', 'c1', 'c2')
  await rerender(<TilesList items={more} sections={sections} config={config} />)
  expect(getShown()).toEqual(['c1', 'c2'])
  await toggle('C')
  expect(getShown()).toEqual([])

  // Another title changes the key of `SectionedList`, which starts anew with its first section
  // open, although all had been closed.
  const renamed = [section('a', { title: 'First' }), ...sections.slice(1)]
  await rerender(<TilesList items={more} sections={renamed} config={config} />)
  expect(getShown()).toEqual(['a1'])
})

// With `undefined` the headers get no `onToggle`, and `isCollapsedByDefault` still counts; with
// `false` it is overruled.
test.each([
  ['stay closed without a way to open them', undefined, ['a1']],
  ['are open where all are', false, ['a1', 'b1', 'b2']],
])('sections that start closed %s', async (_, collapsibleSections, expected) => {
  await render(
    <TilesList
      items={items}
      sections={[section('a'), section('b', { isCollapsedByDefault: true })]}
      config={{ collapsibleSections, displaySectionItemNumber: true }}
    />,
  )
  // The header counts the entries even while its section is closed.
  await expect.element(page.getByRole('heading', { name: 'B • 2' })).toBeVisible()
  expect(getShown()).toEqual(expected)
})

test('a section within another one takes its entries from there', async () => {
  // It would match 'c2' as well, but is only given the entries of 'b', so it finds 'b2' alone.
  // 'b1' fits no inner section and is not shown.
  const seconds = section('2', { filter: all => all.filter(({ id }) => id.endsWith('2')) })
  const divided = [section('b', { sections: [section('a'), seconds] }), section('c')]
  await render(<TilesList items={[...items, ...toItems('c2')]} sections={divided} />)
  const headings = page.getByRole('heading').elements()
  // The inner section 'a' finds nothing within 'b' and is dropped before numbering, so the second
  // one gets `0-0`.
  expect(headings.map(({ id }) => id).filter(id => id.startsWith('section'))).toEqual([
    'section_title_0',
    'section_title_0-0',
    'section_title_1',
  ])
  // Tiles take the heading level below their section: H3 under an outer one, H4 under an inner
  // one.
  expect(headings.map(({ tagName, textContent }) => `${tagName} ${textContent}`)).toEqual([
    'H2 B',
    'H3 2',
    'H4 b2',
    'H2 C',
    'H3 c1',
    'H3 c2',
  ])
  expect(getShown()).toEqual(['b2', 'c1', 'c2'])
})
