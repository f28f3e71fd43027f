/*
 * Checks how the browser treats equal calls: that it sends one preflight per address, even across
 * a reload, and that a retry gets its answer while another window's call still hangs.
 */
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const readFaq = 'GET /v1/content/faq'

test('The browser asks for permission once for equal calls, not before each of them', async ({
  page,
  gateway,
}) => {
  const asked: string[] = []
  const session = await page.context().newCDPSession(page)
  session.on('Network.requestWillBeSent', ({ request: { method, url } }) => {
    if (method === 'OPTIONS') asked.push(url)
  })
  await session.send('Network.enable')
  await signIn(page, await gateway.addUser(), '/stamps')
  await expect(page.getByText('7/9')).toBeVisible()
  await page.reload()
  await expect(page.getByText('7/9')).toBeVisible()
  // An empty list would pass the next check without proving anything.
  expect(asked).not.toEqual([])
  // The set drops repeats: of a, b, a it leaves a, b, and the two lists differ.
  expect(asked).toEqual([...new Set(asked)])
})

test('A second try waits for no equal call that hangs in another window', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')
  await gateway.script({ call: readFaq, delay: 60_000 })
  await page.goto('/faq')
  await expect.poll(() => gateway.getCalls(readFaq)).toHaveLength(1)

  const other = await context.newPage()
  // Installed before the page loads, so that the app's timers run on this clock. Skipping 20
  // seconds then takes hardly any real time, and the delay of 60 goes on.
  await other.clock.install()
  const asking = other.waitForRequest(/content\/faq/)
  await other.goto('/faq')
  await asking
  await other.clock.fastForward(20_000)
  await press(other, 'Retry')
  await expect(other.getByRole('link', { name: 'Getting here' })).toBeVisible()
  expect((await gateway.getCalls(readFaq))[0]?.endedAt).toBeUndefined()
})
