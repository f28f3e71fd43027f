import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { BrowserContext } from '@playwright/test'

const takeAway = () => {
  Reflect.deleteProperty(URL, 'canParse')
  Reflect.deleteProperty(window, 'navigation')
  for (const name of ['popover', 'showPopover', 'hidePopover', 'togglePopover']) {
    Reflect.deleteProperty(HTMLElement.prototype, name)
  }
  for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) {
    Reflect.deleteProperty(Array.prototype, name)
  }
}

const assets = join(process.env.DIST ?? 'dist', 'assets')

/** For them, a lookbehind breaks the whole file. */
const isUnreadable = (file: string) =>
  file.endsWith('.js') && /\(\?<[=!]/.test(readFileSync(join(assets, file), 'utf8'))

/** Takes away what the oldest phones lack for which the app is built: they end with Safari 15. */
export const ageBrowser = async (context: BrowserContext) => {
  await context.addInitScript(takeAway)
  for (const file of readdirSync(assets).filter(isUnreadable)) {
    await context.route(`**/${file}`, route => route.abort())
  }
}
