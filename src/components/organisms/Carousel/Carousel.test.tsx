/*
 * Renders the carousel in a real browser and checks what depends on the width of the window: when
 * the link to all shows, how far an arrow leafs, and that a tile reached by keyboard comes into
 * sight. The viewport is shared, so a test that needs a certain width sets it before it renders.
 */
import { afterAll, expect, test } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { Carousel, type CarouselProps } from './Carousel'

afterAll(() => browser.viewport(375, 667))

const renderCarousel = (count: number, settings: Partial<CarouselProps> = {}) => {
  const items = Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    title: `Tile ${index + 1}`,
    linkPath: `/tiles/${index + 1}`,
  }))
  const texts = { id: 'events', title: 'Fish &amp; chips', linkText: 'See all', linkPath: '/all' }
  return render(<Carousel {...texts} items={items} {...settings} />)
}

// With letters of 16 pixels the limits of 27.5em, 33.75em, 48em and 60em are 440, 540, 768 and 960
// pixels. At 439 only 1.8 tiles fit, so two are too many; from 960 on 3 fit instead of 4.
test.each([
  [439, 2, true],
  [440, 2, false],
  [540, 3, false],
  [768, 4, false],
  [960, 3, false],
  [960, 4, true],
])('at %i px, %i tiles are more than fit: %s', async (width, count, hasMore) => {
  await browser.viewport(width, 600)
  const page = await renderCarousel(count)
  await expect.element(page.getByRole('heading', { name: 'Fish & chips' })).toBeVisible()
  expect(page.getByRole('link', { name: 'See all' }).elements()).toHaveLength(hasMore ? 1 : 0)
})

test('shows twelve tiles, from the active one on', async () => {
  // Zero counts as not given, so 15 items are cut to 12 before the turn: 10 % 12 starts at the
  // eleventh.
  const page = await renderCarousel(15, { maxItemsNum: 0, activeIndex: 10 })
  const titles = page
    .getByRole('listitem')
    .elements()
    .map(({ textContent }) => textContent)
  expect(titles).toHaveLength(12)
  expect(titles.slice(0, 3)).toEqual(['Tile 11', 'Tile 12', 'Tile 1'])
})

test('leafs by three on a wide screen, and follows the keyboard', async () => {
  await browser.viewport(960, 600)
  const page = await renderCarousel(5)
  const previous = page.getByRole('button', { name: 'Previous' })
  const next = page.getByRole('button', { name: 'Next' })
  await expect.element(previous).toBeDisabled()
  await next.click()
  await expect.element(page.getByRole('link', { name: 'Tile 5' })).toBeInViewport({ ratio: 1 })
  await expect.element(next).toBeDisabled()

  await previous.click()
  // From Previous, five tabs pass Next and tiles 1 to 3 and end on tile 4, which was out of sight.
  await userEvent.keyboard('{Tab}{Tab}{Tab}{Tab}{Tab}')
  await expect.element(page.getByRole('link', { name: 'Tile 4' })).toHaveFocus()
  await expect.element(page.getByRole('link', { name: 'Tile 4' })).toBeInViewport({ ratio: 1 })
})
