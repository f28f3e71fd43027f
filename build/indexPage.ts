import { BrandName } from '../src/helpers/brand/BrandName.ts'
import { brandColors } from '../src/helpers/brand/brandColors.ts'
import { getOwn } from '../src/helpers/records/getOwn.ts'
import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { readHex } from '../src/helpers/theme/colors.ts'
import { getThemeVariables } from '../src/helpers/theme/getThemeVariables.ts'
import { digest } from './digest.ts'
import { getOrigins } from './getOrigins.ts'

const settingsElement = /(<script type="application\/json" id="settings">).*?(<\/script>)/s
const appTitle = /(<meta name="apple-mobile-web-app-title" content=").*?(")/

/** Browsers connect to none that is empty. */
const backEnd = /(<link rel="preconnect" href=").*?(")/

const palette = /(<style id="palette">).*?(<\/style>)/s

/** The colours of a brand, over those of the style sheet, which comes later. */
const getPalette = (appName: string) => {
  const brand = getOwn<BrandName>(BrandName, appName.toUpperCase()) ?? BrandName.PIREX
  const { primary, secondary, tertiary } = brandColors[brand]
  const variables = getThemeVariables({
    primary: readHex(primary),
    secondary: readHex(secondary),
    tertiary: readHex(tertiary),
  })
  const rules = Object.entries(variables).map(([name, value]) => `${name}:${value}`)
  return `html:root{${rules.join(';')}}`
}

/** Puts settings into an index page, with the name, the icons and the colours of their brand. */
export const withSettings = (page: string, settings: Settings) => {
  const { API_HOST, APP_NAME } = settings
  // A "<" in a value must not end the element that carries it.
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c')
  const put = (value: string) => (_: string, start: string, end: string) => start + value + end
  return page
    .replace(settingsElement, put(json))
    .replace(backEnd, put(getOrigins(API_HOST)[0] ?? ''))
    .replace(palette, put(getPalette(APP_NAME)))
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
