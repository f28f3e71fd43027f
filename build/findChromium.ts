import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

/** Chromium without all that surrounds a page, which costs as much as the page. */
const shells = ['chromium-headless-shell', 'chrome-headless-shell']
const wholeBrowsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const isExecutable = (file: string) => {
  try {
    accessSync(file, constants.X_OK)
    return true
  } catch {
    return false
  }
}

const find = (names: string[]) => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(isExecutable)
}

/** The browser of the tests: the one that `CHROMIUM` names, else the quickest on the path. */
export const findChromium = () => find([...shells, ...wholeBrowsers])

/** For what the browser itself does, as installing an app. */
export const findWholeChromium = () => find(wholeBrowsers)
