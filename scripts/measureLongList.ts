/*
 * Measures how smoothly a long list scrolls. It builds the gallery into a folder of its own,
 * serves it and opens the list in the given browser, which stays open for the caller. Three runs
 * on the same page follow, each starting where the last step left the list, so their order
 * matters.
 */
import type { Browser, Page } from 'playwright'
import { build, preview } from 'vite'

const folder = '.cache/gallery'
const tiles = 2000

/** Scrolls by so many pixels a frame, and gives the time that each frame took. */
const scroll = (page: Page, step: number) =>
  page.evaluate(async pixels => {
    const starts: number[] = []
    while (starts.length < 600) {
      starts.push(await new Promise<number>(requestAnimationFrame))
      window.scrollBy(0, pixels)
    }
    // A frame's time is the distance to the next start, so 600 starts give 599 times.
    return starts.slice(1).map((start, index) => start - (starts[index] ?? 0))
  }, step)

const showAll = (page: Page) =>
  page.waitForFunction(count => {
    // Scrolls again at each check, since the list grows when its end comes near.
    window.scrollTo(0, document.body.scrollHeight)
    return document.querySelectorAll('li').length === count
  }, tiles)

const summarize = (times: number[]) => {
  const sorted = times.toSorted((a, b) => a - b)
  // Of 599 sorted times, 0.5 picks index 299 and 0.95 index 568.
  const at = (share: number) => Math.round(sorted[Math.floor(share * (sorted.length - 1))] ?? 0)
  return {
    'median (ms)': at(0.5),
    '95 % within (ms)': at(0.95),
    'late frames (%)':
      Math.round((1000 * times.filter(time => time > 25).length) / times.length) / 10,
  }
}

/** The gallery's list of two thousand tiles on a slow phone: while it grows, and when all are there. */
export const measureLongList = async (browser: Browser) => {
  await build({
    logLevel: 'warn',
    publicDir: false,
    build: { outDir: folder, emptyOutDir: true, rolldownOptions: { input: 'gallery/index.html' } },
  })
  const server = await preview({ build: { outDir: folder }, preview: { port: 0 } })
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } })
  const [origin] = server.resolvedUrls?.local ?? []
  await page.goto(`${origin}gallery/?show=TilesList&state=Two+thousand+tiles`)
  await page.locator('li').first().waitFor()

  const session = await page.context().newCDPSession(page)
  const slowDown = (rate: number) => session.send('Emulation.setCPUThrottlingRate', { rate })
  await slowDown(4)
  const growing = await scroll(page, 60)
  // Full speed while the rest loads, as this part isn't measured.
  await slowDown(1)
  await showAll(page)
  await slowDown(4)
  // The list is at its bottom now, so both runs go upwards.
  const complete = await scroll(page, -60)
  const flung = await scroll(page, -200)

  await page.close()
  await server.close()
  return {
    'while it grows': summarize(growing),
    'all tiles there': summarize(complete),
    'all tiles there, flung': summarize(flung),
  }
}
