/*
 * Checks how many tiles the list shows at first, how it grows as one scrolls, and what it
 * remembers for who comes back. Length and height are kept for an entry of the browser history, so
 * the tests move through that history as a visitor would. Growth comes only after a scroll has
 * been noticed, hence the polling; a plain count is used where the number has to be right at once.
 */
import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { InfiniteTilesList } from './InfiniteTilesList'

/**
 * Sixty are two full pages of 25 and a rest of 10, so the last step is a short one.
 */
const items = Array.from({ length: 60 }, (_, index) => ({ id: `${index}`, title: `No. ${index}` }))

const getCount = () => page.getByRole('listitem').elements().length

// A new history entry has no remembered length, so no test starts with that of the one before.
beforeEach(() => {
  window.history.pushState(null, '')
  window.scrollTo(0, 0)
})

// The second row starts with 10 but still grows by 25: 10, 35, then the 60 there are. Zero, or no
// infinite scroll, shows all at once.
test.each([
  [{}, [25, 50, 60]],
  [{ displayedItemsNum: 10 }, [10, 35, 60]],
  [{ displayedItemsNum: 0 }, [60]],
  [{ disableInfiniteScroll: true }, [60]],
])('with %j it grows to %j tiles as one scrolls', async (config, counts) => {
  await render(<InfiniteTilesList items={items} config={config} />)
  for (const count of counts) {
    await expect.poll(getCount).toBe(count)
    window.scrollTo(0, document.body.scrollHeight)
  }
})

// Early has 10 tiles and shows them all, Late shows 25 of its 50: 35 together. The heading says 50
// nonetheless. At the end Late grows by its other 25, which makes 60.
test('in sections, each one counts all of its tiles, and grows where one reads', async () => {
  const isEarly = ({ id }: { id: string }) => Number(id) < 10
  const sections = [
    { title: 'Early', filter: (all: typeof items) => all.filter(isEarly) },
    { title: 'Late', filter: (all: typeof items) => all.filter(item => !isEarly(item)) },
  ]
  const config = { displaySectionItemNumber: true }
  await render(<InfiniteTilesList items={items} sections={sections} config={config} />)
  await expect.element(page.getByRole('heading', { name: 'Late • 50' })).toBeVisible()
  expect(getCount()).toBe(35)
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(getCount).toBe(60)
})

// A page of 25 would end within the second day, which is then shown whole: 2 × 20 = 40.
test('grows by whole sections where none may be shown in part', async () => {
  const sections = [0, 1, 2].map(number => ({
    title: `Day ${number}`,
    filter: (all: typeof items) => all.slice(number * 20, number * 20 + 20),
  }))
  await render(
    <InfiniteTilesList items={items} sections={sections} config={{ wholeSections: true }} />,
  )
  expect(getCount()).toBe(40)
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(getCount).toBe(60)
})

test('keeps its place when entries come or go, and starts anew with another selection', async () => {
  const { rerender } = await render(<InfiniteTilesList items={items} />)
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(getCount).toBe(50)
  // One entry fewer leaves 59, still more than the 50 shown, so the count must stay.
  await rerender(<InfiniteTilesList items={items.slice(1)} />)
  expect(getCount()).toBe(50)

  // Back to the top first: with its end in view the list would grow again at once.
  window.scrollTo(0, 0)
  await rerender(<InfiniteTilesList items={items} selection="coffee" />)
  expect(getCount()).toBe(25)
})

test('is as long as it was for who comes back to it', async () => {
  const { unmount } = await render(<InfiniteTilesList items={items} />)
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(getCount).toBe(50)
  await unmount()

  // Stands for a visit to another page, where the list has to start with 25.
  window.history.pushState(null, '')
  const other = await render(<InfiniteTilesList items={items} />)
  expect(getCount()).toBe(25)
  await other.unmount()

  window.history.back()
  // Going back only begins with the call above, so the listener is still in time. The list may be
  // drawn only after the event, when the old entry is the current one again.
  await new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
  await render(<InfiniteTilesList items={items} />)
  expect(getCount()).toBe(50)
})

test('opens with its first screen, before the rest; on the way back all is there at once', async () => {
  // Draws without waiting: `flushSync` has the first render in the page when it returns, so the 6
  // tiles can be counted before the rest follows.
  const open = () => {
    const root = createRoot(document.body.appendChild(document.createElement('div')))
    flushSync(() => root.render(<InfiniteTilesList items={items} />))
    return root
  }
  const root = open()
  expect(getCount()).toBe(6)
  await expect.poll(getCount).toBe(25)
  root.unmount()
  // Still the same history entry, so this counts as coming back, and the 25 are there without the
  // step of 6.
  const again = open()
  expect(getCount()).toBe(25)
  again.unmount()
})

test('says when there is nothing, and leaves all to a renderer of the page', async () => {
  const noResults = { title: 'No events' }
  const { container, rerender } = await render(
    <InfiniteTilesList items={[]} noResults={noResults} />,
  )
  expect(container.textContent).toBe('No events')
  // The renderer is asked even for an empty list, so it shows its own text in place of the
  // message.
  const getMap = ({ length }: { id: string }[]) => `Map of ${length}`
  await rerender(<InfiniteTilesList items={[]} customListRenderer={getMap} />)
  expect(container.textContent).toBe('Map of 0')
  await rerender(<InfiniteTilesList items={items} customListRenderer={getMap} />)
  expect(container.textContent).toBe('Map of 60')
})

test('is as high as it was for who comes back, also where it is not drawn yet', async () => {
  const list = (
    <InfiniteTilesList
      items={items}
      config={{ displayedItemsNum: 0 }}
      itemRenderer={({ title }) => <p style={{ height: 300 }}>{title}</p>}
    />
  )
  const getHeight = () => document.body.scrollHeight
  const { unmount } = await render(list)
  const tiles = page.getByText('No. ').elements()
  let next = 0
  // Brings every fifth tile into view, 12 stops a round, and starts over after the last. Each poll
  // takes one step, until the page is higher than the 60 × 300 = 18000 pixels of the texts alone.
  const readOn = () => {
    next = (next + 5) % tiles.length
    tiles[next]?.scrollIntoView()
    return getHeight()
  }
  // Only then all of them are drawn, and nothing grows any more.
  await expect.poll(readOn).toBeGreaterThan(items.length * 300)
  const height = getHeight()
  await unmount()
  window.scrollTo(0, 0)
  await render(list)
  // Read right after drawing, without scrolling: the height must come from what was remembered.
  expect(getHeight()).toBe(height)
})

test('who listens is told when nothing is left', async () => {
  const noResults = { title: 'No events' }
  const { rerender } = await render(<InfiniteTilesList items={items} noResults={noResults} />)
  const status = page.getByRole('status').element()
  await rerender(<InfiniteTilesList items={[]} noResults={noResults} />)
  // It must be the very same element, as a replaced one may not be read out; if it has left the
  // page, this compares false with the text and fails.
  expect(status.isConnected && status.textContent).toBe('No events')
})
