/*
 * Checks which brand the app's name selects. Rudozuzer's own entry is false and must not give way
 * to the default, which Zarn and unknown names get.
 */
import { expect, test } from 'vitest'
import { settings } from '@/helpers/settings/settings'
import { getBrandConfig } from './getBrandConfig'
import { getBrandName } from './getBrandName'

test.each([
  ['Rudozuzer', 'Rudozuzer', false],
  ['Zarn', 'Zarn', true],
  ['Constructor', undefined, true],
  ['', undefined, true],
])('the app named "%s" is the brand %s', (appName, brandName, isShown) => {
  settings.APP_NAME = appName
  expect(getBrandName()).toBe(brandName)
  expect(getBrandConfig({ default: true, rudozuzer: false })).toBe(isShown)
})
