import { type BrowserContext, expect, type Page } from '@playwright/test'
import type { Script } from '../../../gateway/scripts.ts'
import type { GatewayClient } from '../createGatewayClient.ts'
import { createRandom, type Random } from './createRandom.ts'
import { findControls } from './findControls.ts'
import type { Walk } from './Walk.ts'

interface WalkOptions {
  context: BrowserContext
  gateway: GatewayClient
  walk: Walk
  seed: number
  steps: number
}

const troubles: Omit<Script, 'call'>[] = [
  { delay: 300 },
  { delay: 1500 },
  { cut: true },
  { lost: true },
  { status: 500 },
  { status: 400 },
  // Given up, and carried out all the same: soon, or when somebody may have tried again.
  { status: 504, late: 1000 },
  { status: 504, late: 5000 },
]

const stepsBetweenChecks = 12

const patience = { timeout: 3000 }
const looks = 10
/** What follows an order may take a few calls. */
const looksOfHabit = 25

/** What the page offers of each kind; it may still be on its way. */
const lookFor = async (page: Page, controls: RegExp[], count = looks) => {
  for (let look = 0; look < count; look += 1) {
    // The page may be leaving for another one.
    const found = await findControls(page).catch(() => [])
    const kinds = controls.map(kind => found.filter(({ name }) => kind.test(name)))
    if (kinds.some(matching => matching.length > 0)) return kinds.filter(({ length }) => length > 0)
    await page.waitForTimeout(200)
  }
  return []
}

/** Uses something that the page offers, if it does; what has moved or gone meanwhile can't be used. */
const pressSomething = async (page: Page, controls: RegExp[], random: Random, count?: number) => {
  const chosen = random.pick(random.pick(await lookFor(page, controls, count)) ?? [])
  if (!chosen) return
  const { name, control } = chosen
  const options = await control.locator('option:enabled').count()
  if (options === 0) await control.click(patience).catch(() => {})
  else {
    const index = random.pick(Array.from({ length: options }, (_, option) => option + 1))
    await control.selectOption({ index }, patience).catch(() => {})
  }
  return `uses "${name}"`
}

/** One of those that can begin on this page. */
const pickHabit = async (page: Page, habits: Walk['habits'], random: Random) => {
  const beginnings = habits.flatMap(([first]) => first ?? [])
  const found = (await lookFor(page, beginnings)).flat()
  return random.pick(habits.filter(([first]) => found.some(({ name }) => first?.test(name)))) ?? []
}

/** Notes each time that a page tells of an order that went through. */
const listen = async (context: BrowserContext, confirmed: string) => {
  const news: string[] = []
  await context.exposeFunction('noteNews', (address: string) => news.push(address))
  await context.addInitScript(text => {
    let shown = 0
    new MutationObserver(() => {
      // The notice of one order may still be there when another one is confirmed.
      const count = (document.body?.textContent ?? '').split(text).length - 1
      // biome-ignore lint/suspicious/noExplicitAny: the browser has it from this test
      if (count > shown) (window as any).noteNews(location.pathname)
      shown = count
    }).observe(document, { childList: true, subtree: true, characterData: true })
  }, confirmed)
  return news
}

const takeStep = async (page: Page, { path, controls, habits }: Walk, random: Random) => {
  // Where the app is on its way to another page, either may win; "back" only closes a dialog.
  const go = async (what: string, going: Promise<unknown>) => {
    await going.catch(() => {})
    return what
  }
  if (random.happens(0.06)) return go('reloads', page.reload())
  if (random.happens(0.05)) return go('leaves', page.goto(path))
  if (random.happens(0.08)) return go('goes back', page.goBack(patience))
  const habit = random.happens(0.35) ? await pickHabit(page, habits, random) : []
  const uses: string[] = []
  for (const kind of habit) {
    const use = await pressSomething(page, [kind], random, looksOfHabit)
    if (!use) break
    uses.push(use)
  }
  if (uses.length > 0) return uses.join(', ')
  const use = await pressSomething(page, controls, random)
  return use ?? go('begins anew', page.goto(path))
}

/**
 * Does one thing after another with a cart, in two windows and on a bad line, and checks now and then
 * that all is as it should be. The same seed takes the same way, as far as the answers come as fast.
 */
export const takeWalk = async ({ context, gateway, walk, seed, steps }: WalkOptions) => {
  const random = createRandom(seed)
  const news = await listen(context, walk.confirmed)
  const pages = [...context.pages(), await context.newPage()]
  await Promise.all(pages.map(page => page.goto(walk.path)))

  const log: string[] = []
  const walkOn = async (step: number) => {
    const page = random.pick(pages)
    if (!page) return
    const call = random.happens(0.25) ? random.pick(walk.calls) : undefined
    if (call) await gateway.script({ call, ...random.pick(troubles) })
    if (random.happens(0.05)) await walk.changeMenu?.(random)
    // Behind another window nothing is drawn, and nothing can be pressed.
    await page.bringToFront()
    const what = await takeStep(page, walk, random)
    log.push(
      `${step}: window ${pages.indexOf(page) + 1} ${what}${call ? `, bad line: ${call}` : ''}`,
    )
    await walk.checkWord?.(page)
    if (step % stepsBetweenChecks !== 0 && step < steps) return
    await gateway.clearScripts()
    await walk.prepare?.()
    for (const each of pages) {
      await each.bringToFront()
      // What has gone through on a bad line is known some seconds later.
      await expect(() => walk.check(each)).toPass({ timeout: 40_000 })
    }
    // What was confirmed since is told within half a minute.
    await expect(async () => {
      expect(news.length, 'all orders are told').toBeGreaterThanOrEqual(await walk.countPlaced())
    }).toPass({ timeout: 40_000 })
  }
  for (let step = 1; step <= steps; step += 1) {
    await walkOn(step).catch(error => {
      throw new Error(`${error}\nThe way there, from seed ${seed}:\n${log.slice(-30).join('\n')}`)
    })
  }
}
