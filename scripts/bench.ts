import { type BrowserContext, chromium, type Page } from 'playwright'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { installChromium } from '../build/installChromium.ts'
import { submitLogin } from '../e2e/support/submitLogin.ts'
import { sampleUser } from '../gateway/sampleUsers.ts'
import { measureLongList } from './measureLongList.ts'
import { fail } from './prepare.mjs'
import { serveBuild } from './serveBuild.ts'

const runs = 5
const slowNetwork = { latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 }

if (!installChromium())
  fail('This needs Chromium. Install it, or name one: CHROMIUM=/path/to/chromium')
const app = await serveBuild()
const browser = await chromium.launch({
  ...chromiumOptions,
  // A browser that is watched looks up the line of every error that is made, and React makes some
  // when it loads. Without this, it parses the whole script once more for that, as on no phone.
  args: [...chromiumOptions.args, '--js-flags=--no-enable-lazy-source-positions'],
})

/** Marks the moment when the page first has an element. */
const watchFor = (page: Page, selector: string) =>
  page.addInitScript(wanted => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(wanted)) return
      performance.mark('usable')
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true })
  }, selector)

/** Opens the app on a cheap phone with a poor network, until a control can be used. */
const measureVisit = async (context: BrowserContext, control: string) => {
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.emulateNetworkConditions', { offline: false, ...slowNetwork })
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  let bytes = 0
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength
  })

  await watchFor(page, control)
  await page.goto(app.origin, { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0)
  const kilobytes = bytes / 1000
  const getSeconds = (name: string) =>
    page.evaluate(entry => (performance.getEntriesByName(entry)[0]?.startTime ?? 0) / 1000, name)
  const [firstPaint, usable] = [await getSeconds('first-paint'), await getSeconds('usable')]

  await session.send('HeapProfiler.enable')
  await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  await page.close()
  return {
    kilobytes,
    'first paint (s)': firstPaint,
    'usable (s)': usable,
    'heap (MB)': usedSize / 1e6,
  }
}

/** Leaves what a first visit leaves on the device: a session, the state, all files of the app. */
const signIn = async (context: BrowserContext) => {
  const page = await context.newPage()
  await page.goto(app.origin)
  await submitLogin(page, sampleUser)
  await page.locator('nav a').first().waitFor()
  await page.evaluate(() => navigator.serviceWorker?.ready)
  await page.waitForTimeout(500)
  await page.close()
}

type Visit = Awaited<ReturnType<typeof measureVisit>>

const getMedians = (visits: Visit[]) => {
  const getMedian = (name: keyof Visit) =>
    visits.map(visit => visit[name]).toSorted((a, b) => a - b)[visits.length >> 1] ?? 0
  const names = Object.keys(visits[0] ?? {}) as (keyof Visit)[]
  return Object.fromEntries(names.map(name => [name, Number(getMedian(name).toPrecision(3))]))
}

const firstVisits: Visit[] = []
const returnVisits: Visit[] = []
for (let run = 0; run < runs; run += 1) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 667 },
    locale: 'en-US',
  })
  firstVisits.push(await measureVisit(context, 'input[type=email]'))
  await signIn(context)
  returnVisits.push(await measureVisit(context, 'nav a'))
  await context.close()
}

console.log(`\nCPU slowed four times, 1.6 Mbit/s, 150 ms; median of ${runs}`)
console.table({
  'first visit, login form': getMedians(firstVisits),
  'return visit, home page': getMedians(returnVisits),
})
console.log('\nA list of 2,000 tiles that scrolls, CPU slowed four times')
console.table(await measureLongList(browser))

await browser.close()
await app.close()
