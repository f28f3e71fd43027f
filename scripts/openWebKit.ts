import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import type { Readable } from 'node:stream'
import { setTimeout } from 'node:timers/promises'
import { isPortFree } from '../build/isPortFree.ts'
import { fail } from './prepare.mjs'

const secondsToAppear = 20

const isThere = (command: string) => spawnSync(command, ['-help']).error === undefined

/** An option has no place of its own. */
const scrollToCenter =
  '(arguments[0].closest("select") ?? arguments[0]).scrollIntoView({ block: "center" })'

/** Tries again until something is there: pages take their time. */
const retry = async <Result>(what: string, attempt: () => Promise<Result>): Promise<Result> => {
  const end = Date.now() + secondsToAppear * 1000
  for (;;) {
    try {
      return await attempt()
    } catch (error) {
      if (Date.now() > end) throw new Error(`Waited in vain: ${what}`, { cause: error })
      await setTimeout(100)
    }
  }
}

/** Starts a screen that nobody sees, and the driver of the browser on it. Gives the driver's address. */
const startDriver = async () => {
  let port = 4444
  while (!(await isPortFree(port))) port += 1
  const screen = spawn('Xvfb', ['-displayfd', '3'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  })
  const [number] = await once(screen.stdio[3] as Readable, 'data')
  // Servers often speak "C", a language that browsers hand on and no page knows.
  const env = { ...process.env, DISPLAY: `:${String(number).trim()}`, LC_ALL: 'en_US.UTF-8' }
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' })
  const stop = () => {
    driver.kill()
    screen.kill()
  }
  process.once('exit', stop)
  return { address: `http://127.0.0.1:${port}/session`, stop }
}

/** Opens the engine of all iPhones, with the little of the WebDriver standard that a visit needs. */
export const openWebKit = async () => {
  if (!isThere('WebKitWebDriver') || !isThere('Xvfb')) {
    fail('This needs WebKit and a screen for it: apt-get install webkit2gtk-driver xvfb')
  }
  const { address, stop } = await startDriver()
  const send = async (method: string, path: string, body?: object) => {
    const answer = await fetch(address + path, { method, body: body && JSON.stringify(body) })
    const { value } = await answer.json()
    if (!answer.ok) throw new Error(value.message || value.error)
    return value
  }
  const { sessionId, capabilities } = await retry('the browser', () =>
    send('POST', '', { capabilities: {} }),
  )
  const post = (command: string, body: object = {}) =>
    send('POST', `/${sessionId}/${command}`, body)
  const run = (script: string, ...args: unknown[]) => post('execute/sync', { script, args })
  // As narrow as it gets, and as high as a phone.
  await post('window/rect', { width: 375, height: 812 })

  const use = (xpath: string, command: string, body?: object) =>
    retry(xpath, async () => {
      const element = await post('element', { using: 'xpath', value: xpath })
      // By itself, it would come to lie below the bar at the bottom.
      await run(scrollToCenter, element)
      await post(`element/${Object.values(element)[0]}/${command}`, body)
    })

  return {
    version: capabilities.browserVersion as string,
    open: (url: string) => post('url', { url }),
    goBack: () => post('back'),
    tap: async (xpath: string) => {
      // All of them hit the middle of the screen: quicker ones would be a double tap.
      await setTimeout(500)
      await use(xpath, 'click')
    },
    type: (xpath: string, text: string) => use(xpath, 'value', { text }),
    /** Runs a function in the page, which knows nothing of what lies around it, until it returns something. */
    read: <Result, Arguments extends unknown[]>(
      getResult: (...args: Arguments) => Result,
      ...args: Arguments
    ) =>
      retry(`${getResult}`, async () => {
        const result = await run(`return (${getResult})(...arguments)`, ...args)
        if (!result) throw new Error('Nothing yet')
        return result as Exclude<Result, false | null | undefined>
      }),
    close: async () => {
      await send('DELETE', `/${sessionId}`)
      stop()
    },
  }
}
