/*
 * Asks Chromium, over its DevTools protocol, whether the app can be installed, with one test per
 * brand. The brand is set in the gateway before the page loads, and must come back as the name in
 * the manifest.
 */
import { BrandName } from '@/helpers/brand/BrandName'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { findWholeChromium } from '../build/findChromium.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

test.use({
  serviceWorkers: 'allow',
  launchOptions: { ...chromiumOptions, executablePath: findWholeChromium() },
})

for (const brand of Object.values(BrandName)) {
  test(`The ${brand} app can be installed`, async ({ page, gateway }) => {
    await gateway.setSettings({ APP_NAME: brand })
    await page.goto('/')
    await untilKept(page)
    const session = await page.context().newCDPSession(page)
    // Without a manifest the comparison of the name fails, rather than the parsing.
    const { data = '{}' } = await session.send('Page.getAppManifest')
    expect(JSON.parse(data)).toMatchObject({ name: brand })
    const { installabilityErrors } = await session.send('Page.getInstallabilityErrors')
    // The window of a test is always a private one.
    expect(installabilityErrors.map(({ errorId }) => errorId)).toEqual(['in-incognito'])
  })
}
