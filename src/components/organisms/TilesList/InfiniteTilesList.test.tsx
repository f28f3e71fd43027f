import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { InfiniteTilesList } from './InfiniteTilesList'

const items = Array.from({ length: 60 }, (_, index) => ({ id: `${index}`, title: `No. ${index}` }))

test.each([
  [{}, [25, 50, 60]],
  [{ displayedItemsNum: 10 }, [10, 35, 60]],
  [{ displayedItemsNum: 0 }, [60]],
  [{ disableInfiniteScroll: true }, [60]],
])('with %j it grows to %j tiles as one scrolls', async (config, counts) => {
  await render(<InfiniteTilesList items={items} config={config} />)
  for (const count of counts) {
    await expect.poll(() => page.getByRole('listitem').elements().length).toBe(count)
    window.scrollTo(0, document.body.scrollHeight)
  }
})

test('says when there is nothing, and leaves all to a renderer of the page', async () => {
  const noResults = { title: 'No events' }
  const { container, rerender } = await render(
    <InfiniteTilesList items={[]} noResults={noResults} />,
  )
  expect(container.textContent).toBe('No events')
  const getMap = ({ length }: { id: string }[]) => `Map of ${length}`
  await rerender(<InfiniteTilesList items={[]} customListRenderer={getMap} />)
  expect(container.textContent).toBe('Map of 0')
  await rerender(<InfiniteTilesList items={items} customListRenderer={getMap} />)
  expect(container.textContent).toBe('Map of 60')
})
