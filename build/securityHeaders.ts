import { createHash } from 'node:crypto'
import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { getOrigins } from './getOrigins.ts'

const fonts = ['https://fonts.googleapis.com', 'https://fonts.gstatic.com']
const telemetry = ['https://dc.services.visualstudio.com', 'https://js.monitor.azure.com']

const hashScripts = (page: string) =>
  Array.from(page.matchAll(/<script>(.*?)<\/script>/gs), ([, script = '']) => {
    const hash = createHash('sha256').update(script).digest('base64')
    return `'sha256-${hash}'`
  })

/** What a page of the app may load and reach, and nothing else. */
export const getContentPolicy = (page: string, settings: Settings) => {
  const { API_HOST, DSP_API_HOST, ZARN_API_HOST, FITBIT_BASE_URL } = settings
  const { GOOGLE_MAPS_SCRIPT, ONE_TRUST_SCRIPT, CONTENT_SQUARE_HOST } = settings
  const backEnds = getOrigins(API_HOST, DSP_API_HOST, ZARN_API_HOST, FITBIT_BASE_URL)
  const vendors = getOrigins(GOOGLE_MAPS_SCRIPT, ONE_TRUST_SCRIPT, CONTENT_SQUARE_HOST)
  // Sites name their pictures and framed pages by address, some of them of the back end.
  const anywhere = ['https:', ...getOrigins(API_HOST)]
  const sources = {
    'default-src': ["'none'"],
    'script-src': ["'self'", ...hashScripts(page), ...vendors],
    'worker-src': ["'self'"],
    // The service worker fetches the fonts.
    'connect-src': ["'self'", ...backEnds, ...telemetry, ...fonts],
    'img-src': ["'self'", 'data:', 'blob:', ...anywhere],
    // The palette of the index page, the toasts, and formatted texts of the sites.
    'style-src': ["'self'", "'unsafe-inline'", ...fonts],
    'font-src': ["'self'", ...fonts],
    'frame-src': anywhere,
    'manifest-src': ["'self'"],
    'base-uri': ["'none'"],
    'form-action': ["'self'"],
    'frame-ancestors': ["'none'"],
  }
  return Object.entries(sources)
    .map(([name, values]) => [name, ...new Set(values)].join(' '))
    .join('; ')
}

/** What hosts send as well, with every file. */
export const steadyHeaders = {
  'X-Content-Type-Options': 'nosniff',
  'Referrer-Policy': 'strict-origin-when-cross-origin',
}
