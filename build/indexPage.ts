import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { digest } from './digest.ts'

const settingsElement = /(<script type="application\/json" id="settings">).*?(<\/script>)/s
const appTitle = /(<meta name="apple-mobile-web-app-title" content=").*?(")/

/** Makes an index page that of the brand and back end which the settings name. */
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
 * The service worker for an index page that got other settings after the build: it has to know of
 * the change, or people would keep the page that they have.
 */
export const withIndexPage = (serviceWorker: string, built: string, served: string) =>
  serviceWorker.replace(digest(built), digest(served))
