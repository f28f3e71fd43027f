import type { Plugin } from 'vite'
import { withSettings } from './indexPage.ts'
import { readSettings } from './readSettings.ts'

/** Writes the build's settings into the index page, where the app reads them. */
export const settingsPlugin = (): Plugin => {
  let mode = 'production'
  return {
    name: 'settings',
    configResolved: config => {
      mode = config.mode
    },
    transformIndexHtml: { order: 'pre', handler: page => withSettings(page, readSettings(mode)) },
  }
}
