/*
 * Renders the bar in a real browser window and counts its links, since the number of services
 * depends on the window and the font size. The last two tests measure the labels instead, with the
 * global styles loaded. `SampleStore` supplies the services, either a number of them or pages with
 * given names.
 */
import { afterEach, expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import '@/components/styles/global.css'
import { NavBar } from './NavBar'

// Tests that set no size of their own count on 375 pixels; the window would otherwise keep the
// size of the test before.
afterEach(() => page.viewport(375, 667))

const readNames = () =>
  page
    .getByRole('link')
    .elements()
    .map(link => link.textContent)

// 375 pixels give 375 / 80 - 1 = 3.69, so 3 places: three services fit, while of eight only two
// are shown, as "More" takes the third. At 900 pixels the cap of 5 leaves 4 beside "More".
// Standing, 800 pixels give (800 - 100) / 90 - 1 = 6.78, so 6 places and 5 services.
test.each([
  { width: 375, height: 667, services: 8, shown: 2 },
  { width: 480, height: 667, services: 8, shown: 4 },
  { width: 900, height: 667, services: 8, shown: 4 },
  { width: 375, height: 667, services: 3, shown: 3 },
  { width: 1280, height: 800, services: 8, shown: 5, direction: 'vertical' as const },
  { width: 1280, height: 150, services: 8, shown: 0, direction: 'vertical' as const },
])(
  'in a window of $width x $height, $shown of $services services find room',
  async ({ width, height, services, shown, direction }) => {
    await page.viewport(width, height)
    await render(
      <SampleStore services={services}>
        <NavBar direction={direction} />
      </SampleStore>,
    )
    await expect.element(page.getByRole('link', { name: 'Home' })).toBeVisible()
    const hasRest = shown < services
    expect(readNames()).toHaveLength(1 + shown + (hasRest ? 1 : 0))
    if (!hasRest) return expect(readNames()).not.toContain('More')
    const more = page.getByRole('link', { name: 'More' })
    // `start` is the index of the first service that the bar leaves out.
    await expect.element(more).toHaveAttribute('href', `/services?start=${shown}`)
  },
)

test('follows the size of the window', async () => {
  await render(<NavBar />, { wrapper: SampleStore })
  await expect.poll(readNames).toHaveLength(4)
  await page.viewport(480, 667)
  await expect.poll(readNames).toHaveLength(6)
})

test('has room for fewer services when letters are large', async () => {
  // With a root font of 32 pixels the scale is 2: 375 / 160 - 1 = 1.34 leaves one place, and
  // "More" takes it.
  document.documentElement.style.fontSize = '200%'
  onTestFinished(() => {
    document.documentElement.style.fontSize = ''
  })
  await render(<NavBar />, { wrapper: SampleStore })
  await expect.poll(readNames).toEqual(['Home', 'More'])
})

test('is not there, with Home, when the site offers nothing', async () => {
  await render(
    <SampleStore services={0}>
      <NavBar />
      <a href="/">Other</a>
    </SampleStore>,
  )
  // The extra link proves that the page was drawn, so the bar is missing and not merely late.
  expect(readNames()).toEqual(['Other'])
})

test('cuts a name only when its neighbours leave it no room', async () => {
  await render(
    <SampleStore pages={['Safety & first aid', 'Speisekarten und Wochenangebote']}>
      <NavBar />
    </SampleStore>,
  )
  const isCut = (name: string) => {
    const { scrollWidth, clientWidth } = page.getByText(name).element()
    return scrollWidth > clientWidth
  }
  await expect.element(page.getByText('Safety')).toBeVisible()
  expect(['Home', 'Speisekarten', 'More'].map(isCut)).toEqual([false, true, false])
  // The long name is cut instead of widening the page.
  expect(document.documentElement.scrollWidth).toBe(375)
})

test('beside the page, names stand whole, single words on one line', async () => {
  await page.viewport(1280, 800)
  const names = ['Bestellungen', 'Konaklamalar', 'Sicherheit und erste Hilfe']
  await render(
    <SampleStore pages={names}>
      <div style={{ width: 'var(--navbar-vertical-width)' }}>
        <NavBar direction="vertical" />
      </div>
    </SampleStore>,
  )
  await expect.element(page.getByText('Bestellungen')).toBeVisible()
  const labels = names.map(name => page.getByText(name).element())
  const lines = labels.map(label => {
    const { lineHeight } = getComputedStyle(label)
    return Math.round(label.scrollHeight / Number.parseFloat(lineHeight))
  })
  // Only the third name, of several words, may wrap.
  expect(lines.slice(0, 2)).toEqual([1, 1])
  // Heights are rounded.
  for (const label of labels) {
    expect(label.scrollHeight).toBeLessThanOrEqual(label.clientHeight + 1)
  }
})
