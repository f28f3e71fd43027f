import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { digest } from './digest.ts'

const settingsElement = /(<script type="application\/json" id="settings">).*?(<\/script>)/s
const appTitle = /(<meta name="apple-mobile-web-app-title" content=").*?(")/

/** Puts settings into an index page, with the name and the icons of their brand. */
export const withSettings = (page: string, settings: Settings) => {
  const { APP_NAME } = settings
  // A "<" in a value must not end the element that carries it.
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c')
  const put = (value: string) => (_: string, start: string, end: string) => start + value + end
  return page
    .replace(settingsElement, put(json))
    .replace(/(<title>).*?(<\/title>)/, put(APP_NAME))
    .replace(appTitle, put(APP_NAME))
    .replaceAll(/(favicon\/)\w+(\/)/g, put(APP_NAME))
}

/**
 * The service worker that belongs to an index page with other settings than the built one. It knows
 * the page by its digest: with the old one, people would keep the page that they have.
 */
export const withIndexPage = (serviceWorker: string, built: string, served: string) =>
  serviceWorker.replace(digest(built), digest(served))
