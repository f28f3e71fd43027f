/*
 * Registers a phone for push messages and unregisters it again, then compares both requests with
 * what the back end expects. It covers the renaming of the arguments and the values that are
 * filled in by default.
 */
import { beforeEach, expect, test } from 'vitest'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { registerPushNotification } from './registerPushNotification'
import { unregisterPushNotification } from './unregisterPushNotification'

beforeEach(signInForTest)

test('the back end learns which phone gets the messages of whom, and when that ends', async () => {
  // With an empty table both calls get the fallback 201, the status that both actions take for
  // success.
  const calls = fakeBackEnd({}, status(201))
  const phone = { deviceUniqId: 'phone-1', deviceInfo: { platform: 'ios' } }
  await store.dispatch(
    registerPushNotification({ ...phone, notificationToken: 'channel', contactId: 'ada' }),
  )
  await store.dispatch(unregisterPushNotification({ deviceUniqId: 'phone-1' }))
  const app = { installationId: 'phone-1', appId: settings.NOTIFICATION_APP_ID }
  // The bodies are compared whole: platform must have been taken out of deviceInfo, and contactId
  // must not be among the fields, as it travels in a header.
  expect(calls.map(({ name, body }) => [name, body])).toEqual([
    ['POST /v2/pushnotifications/register', { ...app, pushChannel: 'channel', platform: 'ios' }],
    ['DELETE /v2/pushnotifications/unregister', app],
  ])
  expect(calls[0]?.headers.get('contactId')).toBe('ada')
})
