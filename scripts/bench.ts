import { createServer } from 'node:net'
import { type CDPSession, chromium, type Page } from 'playwright'
import { build } from 'vite'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { readSettings } from '../build/readSettings.ts'
import { standInSettings } from '../build/standInSettings.ts'
import { createGateway } from '../gateway/server.ts'
import { measureLongList } from './measureLongList.ts'
import { serveApp } from './serveApp.ts'

const runs = 5
const slowPhone = { latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 }

interface Visit {
  kilobytes: number
  firstPaint: number
  usable: number
}

const freePort = () =>
  new Promise<number>(resolve => {
    const probe = createServer().listen(0, () => {
      const address = probe.address()
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0))
    })
  })

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0

/** Slows a page down to a cheap phone on a poor network. */
const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.emulateNetworkConditions', { offline: false, ...slowPhone })
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return session
}

/** Opens an address and waits until the control can be used. */
const visit = async (page: Page, session: CDPSession, address: string, control: string) => {
  let bytes = 0
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength
  })
  await page.addInitScript(selector => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(selector)) return
      performance.mark('usable')
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true })
  }, control)
  await page.goto(address, { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0)
  const kilobytes = bytes / 1000
  const timeOf = (name: string) =>
    page.evaluate(entry => performance.getEntriesByName(entry)[0]?.startTime ?? 0, name)
  return {
    kilobytes,
    firstPaint: await timeOf('first-paint'),
    usable: await timeOf('usable'),
  } satisfies Visit
}

const heapOf = async (session: CDPSession) => {
  await session.send('HeapProfiler.enable')
  await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  return usedSize / 1e6
}

await build({ logLevel: 'warn' })
const [appPort, gatewayPort] = [await freePort(), await freePort()]
const origin = `http://localhost:${appPort}`
const gateway = await createGateway(gatewayPort)
const settings = { ...readSettings('production'), ...standInSettings(origin, gateway.origin) }
const app = await serveApp('dist', appPort, () => settings)
const browser = await chromium.launch(chromiumOptions)

const measure = async () => {
  const context = await browser.newContext({
    viewport: { width: 375, height: 667 },
    locale: 'en-US',
  })
  const first = await context.newPage()
  const firstVisit = await visit(first, await slowDown(first), origin, 'input[type=email]')
  await first.close()

  const login = await context.newPage()
  await login.goto(origin)
  await login.getByLabel('Email').fill(gateway.sampleAccount.username)
  await login.getByRole('button', { name: 'Continue' }).click()
  await login.locator('input[type=password]').fill(gateway.sampleAccount.password)
  await login.getByRole('button', { name: 'Login' }).click()
  await login.locator('nav a').first().waitFor()
  await login.evaluate(() => navigator.serviceWorker?.ready)
  await login.waitForTimeout(500)
  await login.close()

  const second = await context.newPage()
  const session = await slowDown(second)
  const returnVisit = await visit(second, session, origin, 'nav a')
  const heap = await heapOf(session)
  await context.close()
  return { firstVisit, returnVisit, heap }
}

const results: Awaited<ReturnType<typeof measure>>[] = []
for (let run = 0; run < runs; run += 1) results.push(await measure())

const row = (name: string, pick: (result: (typeof results)[number]) => Visit) => ({
  visit: name,
  KB: Math.round(median(results.map(result => pick(result).kilobytes))),
  'first paint (s)': (median(results.map(result => pick(result).firstPaint)) / 1000).toFixed(2),
  'usable (s)': (median(results.map(result => pick(result).usable)) / 1000).toFixed(2),
})
console.log(`\nCPU slowed four times, 1.6 Mbit/s, 150 ms; median of ${runs}`)
console.table([
  row('first visit, login form', result => result.firstVisit),
  row('return visit, home page', result => result.returnVisit),
])
console.log(`Heap after the return visit: ${median(results.map(({ heap }) => heap)).toFixed(1)} MB`)

console.log('\nA list of 2,000 tiles that scrolls, CPU slowed four times')
console.table(await measureLongList(browser, await freePort()))

await browser.close()
app.close()
await gateway.close()
