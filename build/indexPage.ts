import type { Settings } from '../src/helpers/settings/defaultSettings.ts'

const settingsElement = /(<script type="application\/json" id="settings">).*?(<\/script>)/s

/** Makes an index page that of the brand and back end which the settings name. */
export const withSettings = (page: string, settings: Settings) => {
  // A "<" in a value must not end the element that carries it.
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c')
  return page
    .replace(settingsElement, (_, start: string, end: string) => start + json + end)
    .replace(/<title>.*?<\/title>/, () => `<title>${settings.APP_NAME}</title>`)
    .replaceAll(/favicon\/\w+\//g, () => `favicon/${settings.APP_NAME}/`)
}
