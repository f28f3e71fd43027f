import type { BrowserContext, Page } from '@playwright/test'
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
]

const stepsBetweenChecks = 12

const patience = { timeout: 1000 }

/** Uses something that the page offers; what has moved or gone meanwhile can't be used. */
const pressSomething = async (page: Page, { path, controls }: Walk, random: Random) => {
  const found = await findControls(page)
  const kinds = controls
    .map(kind => found.filter(({ name }) => kind.test(name)))
    .filter(matching => matching.length > 0)
  const chosen = random.pick(random.pick(kinds) ?? [])
  if (!chosen) {
    await page.goto(path)
    return 'begins anew'
  }
  const { name, control } = chosen
  const options = await control.locator('option:enabled').count()
  if (options === 0) await control.click(patience).catch(() => {})
  else {
    const index = random.pick(Array.from({ length: options }, (_, option) => option + 1))
    await control.selectOption({ index }, patience).catch(() => {})
  }
  return `uses "${name}"`
}

const takeStep = async (page: Page, walk: Walk, random: Random) => {
  if (random.happens(0.06)) {
    await page.reload()
    return 'reloads'
  }
  if (random.happens(0.08)) {
    await page.goBack()
    return 'goes back'
  }
  return pressSomething(page, walk, random)
}

/**
 * Does one thing after another with a cart, in two windows and on a bad line, and checks now and then
 * that all is as it should be. The same seed takes the same way, as far as the answers come as fast.
 */
export const takeWalk = async ({ context, gateway, walk, seed, steps }: WalkOptions) => {
  const random = createRandom(seed)
  const pages = [...context.pages(), await context.newPage()]
  await Promise.all(pages.map(page => page.goto(walk.path)))

  const log: string[] = []
  const walkOn = async (step: number) => {
    const page = random.pick(pages)
    if (!page) return
    const call = random.happens(0.25) ? random.pick(walk.calls) : undefined
    if (call) await gateway.script({ call, ...random.pick(troubles) })
    const what = await takeStep(page, walk, random)
    log.push(
      `${step}: window ${pages.indexOf(page) + 1} ${what}${call ? `, bad line: ${call}` : ''}`,
    )
    if (step % stepsBetweenChecks !== 0 && step < steps) return
    await gateway.clearScripts()
    for (const each of pages) await walk.check(each)
  }
  for (let step = 1; step <= steps; step += 1) {
    await walkOn(step).catch(error => {
      throw new Error(`${error}\nThe way there, from seed ${seed}:\n${log.slice(-30).join('\n')}`)
    })
  }
}
