/*
 * Fits Capacitor's push, device and local notification plug-ins to the app's push service. The
 * token arrives as an event and not as the result of register, so the listeners have to be in
 * place first.
 */
import { Device } from '@capacitor/device'
import { LocalNotifications } from '@capacitor/local-notifications'
import { PushNotifications } from '@capacitor/push-notifications'
import type { PushService } from './types'

export const phonePush: PushService = {
  getDeviceId: async () => (await Device.getId()).identifier,
  getPermission: async () => (await PushNotifications.checkPermissions()).receive,
  requestPermission: async () => (await PushNotifications.requestPermissions()).receive,
  // Resolves when all four listeners are in place: whoever awaits it can register without missing
  // the token.
  listen: async ({ onToken, onMessage, onAction, onError }) => {
    await Promise.all([
      PushNotifications.addListener('registration', ({ value }) => onToken(value)),
      PushNotifications.addListener('pushNotificationReceived', onMessage),
      PushNotifications.addListener('pushNotificationActionPerformed', onAction),
      PushNotifications.addListener('registrationError', onError),
    ])
  },
  register: () => PushNotifications.register(),
  unregister: async () => {
    // Android keeps a message until somebody listens: the next user would get it.
    await PushNotifications.addListener('pushNotificationReceived', () => {})
    await PushNotifications.unregister()
  },
  removeListeners: () => PushNotifications.removeAllListeners(),
  notify: async message => {
    // Android's ids have 32 bits.
    const id = Date.now() % 2 ** 31
    // The id lies between 0 and 2147483647, the largest signed number of 32 bits, and starts over
    // after about 25 days.
    await LocalNotifications.schedule({ notifications: [{ ...message, id }] })
  },
}
