/*
 * Runs initNotifications against a fake phone that keeps the listeners it is handed and the
 * messages it is told to show. Its register calls the token listener at once, so a single awaited
 * call covers the way from the permission to the registration. The tests check which answers lead
 * to a registration and what is shown of messages of different shapes.
 */
import { expect, test, vi } from 'vitest'
import { device, provideDevice } from './device'
import { initNotifications } from './initNotifications'
import type { Permission, PushListeners, PushMessage } from './types'

const startPhone = (granted: Permission, answer: Permission) => {
  const phone = { listeners: undefined as PushListeners | undefined, shown: [] as object[] }
  const push = {
    getDeviceId: async () => 'phone-1',
    getPermission: async () => granted,
    requestPermission: vi.fn(async () => answer),
    listen: async (listeners: PushListeners) => {
      phone.listeners = listeners
    },
    // Passes the token on only if listen came first, so a wrong order of the two shows up as a
    // missing registration.
    register: async () => phone.listeners?.onToken('token-1'),
    unregister: async () => {},
    removeListeners: async () => {},
    // Stores the message before it first yields, so the test can look right after onMessage.
    notify: async (message: object) => {
      phone.shown.push(message)
    },
  }
  provideDevice({ ...device, platform: 'ios', isNative: true, push })
  return { phone, push }
}

// Only a plain "denied" stops the registration; an answer that is still "prompt" lets it go on.
test.each<[Permission, Permission, registrations: number]>([
  ['granted', 'denied', 1],
  ['prompt', 'prompt', 1],
  ['prompt', 'denied', 0],
])(
  'a phone whose permission is "%s", and "%s" when asked, registers %i times',
  async (...answers) => {
    const [granted, answer, registrations] = answers
    const { push } = startPhone(granted, answer)
    const register = vi.fn()
    await initNotifications(register, 'contact-1')
    expect(push.requestPermission).toHaveBeenCalledTimes(granted === 'granted' ? 0 : 1)
    expect(register).toHaveBeenCalledTimes(registrations)
    if (!registrations) return
    expect(register).toHaveBeenCalledWith({
      notificationToken: 'token-1',
      deviceInfo: { platform: 'ios' },
      deviceUniqId: 'phone-1',
      contactId: 'contact-1',
    })
  },
)

// The message's own texts win over those in its data, and an empty title counts as missing. An
// alert under "aps" serves as the title only, so the body stays empty.
test.each<[PushMessage, title: string, body: string]>([
  [{ title: 'Lunch', body: 'Soup', data: { title: 'Other', body: 'Other' } }, 'Lunch', 'Soup'],
  [{ title: '', data: { title: 'Lunch', body: 'Soup' } }, 'Lunch', 'Soup'],
  [{ data: { aps: { alert: 'Lunch' } } }, 'Lunch', ''],
  [{}, '', ''],
])('a message that arrives while the app is open is shown: %o', async (message, title, body) => {
  const { phone } = startPhone('granted', 'granted')
  await initNotifications(vi.fn(), 'contact-1')
  phone.listeners?.onMessage(message)
  expect(phone.shown).toEqual([{ title, body }])
})
