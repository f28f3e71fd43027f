/*
 * Tests the list page in a real browser: how it grows, searches and filters, and how it deals with
 * fetched items. Every test renders through `show`, which fills in the title, the sixty rooms and
 * an empty second column, and lets the given props override them. The expected counts and names
 * rest on the numbers in the ids and on the one room whose description differs.
 */
import '@/components/styles/global.css'
import { beforeEach, expect, test, vi } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { Column } from '../Container/Column'
import { ListPage, type ListPageProps } from './ListPage'

/**
 * Room 42 is the only one with "Bar" in its description, and the words stand there in the other
 * order than the search types them.
 */
const items = Array.from({ length: 60 }, (_, index) => ({
  id: `${index}`,
  title: `Room ${index}`,
  description: index === 42 ? 'Bar and Coffee' : 'Coffee',
}))
type Item = (typeof items)[number]

/**
 * A floor takes the rooms whose id begins with its digit: floor 1 has room 1 and rooms 10 to 19.
 * Rooms such as 4 are on none of the three, so they show only while no floor is chosen.
 */
const floors: FilterDefinition = {
  id: 'floor',
  position: FilterPosition.ALWAYS_IN_MODAL,
  displayType: FilterDisplayType.MULTIPLE_SELECT,
  multiple: true,
  options: ['1', '2', '3'].map(value => ({ value, label: `Floor ${value}` })),
  apply: values =>
    items
      .map(({ id }) => id)
      .filter(id => !values.length || values.some(floor => id.startsWith(floor))),
}

const show = (props: Partial<ListPageProps<Item>>) => (
  <SampleStore>
    <ListPage title="Rooms" items={items} aside={<Column.Complementary />} {...props} />
  </SampleStore>
)

beforeEach(() => browser.viewport(375, 667))

test('grows while one scrolls, and finds words in any order', async () => {
  const page = await render(show({ search: { searchableKeys: ['title', 'description'] } }))
  const tiles = page.getByText(/^Room \d/)
  // Each round waits for the count before it scrolls to the last tile, which is what brings in the
  // next part. The third part holds ten rooms, as the sixty are used up.
  for (const count of [25, 50, 60]) {
    await expect.poll(() => tiles.elements().length).toBe(count)
    tiles.elements().at(-1)?.scrollIntoView()
  }
  await userEvent.type(page.getByRole('searchbox'), 'coffee bar')
  await expect.poll(() => tiles.elements().length).toBe(1)
  await expect.element(page.getByText('Room 42')).toBeVisible()

  // Goes on typing after what is there, which makes "coffee bars"; no room has "bars".
  await userEvent.type(page.getByRole('searchbox'), 's')
  await expect.element(page.getByText('Your selection did not return any result.')).toBeVisible()
})

test('is narrowed when the filters are confirmed, and whole after a reset', async () => {
  // One record for the whole test: another one on a later render would start the filters anew.
  const filter = { filters: [floors], handleFilteringChange: vi.fn() }
  const page = await render(show({ filter }))
  const click = (name: string | RegExp) => page.getByRole('button', { name }).click()
  // Exact, as "Room 4" would otherwise match rooms 40 to 49 too.
  const second = page.getByText('Room 4', { exact: true })
  await click(/^Filters/)
  await click('Floor 1')
  await click('Floor 2')
  // Leaving the dialog without confirming drops the two taps: the count stays at 0 and room 4
  // stays in the list.
  await userEvent.keyboard('{Escape}')
  await expect.element(page.getByRole('button', { name: '0 active filters' })).toBeVisible()
  await expect.element(second).toBeVisible()

  await click(/^Filters/)
  await click('Floor 1')
  await click('Floor 2')
  await click('Confirm')
  // Counts the chosen values, not the filters: this is one filter with two floors.
  await expect.element(page.getByRole('button', { name: '2 active filters' })).toBeVisible()
  await expect.element(second).not.toBeInTheDocument()
  expect(filter.handleFilteringChange).toHaveBeenLastCalledWith({ floor: { 1: true, 2: true } })

  await click(/^Filters/)
  await click('Reset')
  await expect.element(second).toBeVisible()
  // A reset works at once, but leaves the dialog open for another choice.
  await expect.element(page.getByRole('dialog')).toBeVisible()
})

test('keeps its search while the results are fetched, and fails, in their place alone', async () => {
  const onRetry = vi.fn()
  const showFetched = (data: Item[] | undefined, hasFailed = false) =>
    show({
      fetched: { data, hasFailed, onRetry },
      items: data,
      search: { searchableKeys: ['title'] },
    })
  const page = await render(showFetched(undefined))
  await expect.element(page.getByRole('status')).toHaveTextContent('Loading...')
  // Typed while there is nothing to search yet; the text has to outlast both renders that follow.
  await userEvent.type(page.getByRole('searchbox'), 'room 42')

  await page.rerender(showFetched(undefined, true))
  await page.getByRole('button', { name: 'Retry' }).click()
  expect(onRetry).toHaveBeenCalledOnce()

  // The items come together with a failure, as when fetching them anew went wrong. What is there
  // wins over the failure, and the text typed earlier narrows it to one room.
  await page.rerender(showFetched(items, true))
  await expect.element(page.getByText('Room 42')).toBeVisible()
  expect(page.getByText(/^Room \d/).elements()).toHaveLength(1)
})
