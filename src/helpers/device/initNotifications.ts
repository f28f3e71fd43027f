import { device } from './device'

export interface PushRegistration {
  notificationToken: string
  deviceInfo: { platform: string }
  deviceUniqId: string
  contactId: string
}

/** Lets a phone receive push messages for a user; `registerPushNotification` tells the back end. */
export const initNotifications = async (
  registerPushNotification: (registration: PushRegistration) => unknown,
  contactId: string,
) => {
  const { platform, push } = device
  if (!push) return
  const isGranted = (await push.getPermission()) === 'granted'
  if (!isGranted && (await push.requestPermission()) === 'denied') return

  const deviceUniqId = await push.getDeviceId()
  // The listeners of an earlier user would show every message twice.
  await push.removeListeners()
  await push.listen({
    onToken: notificationToken =>
      registerPushNotification({
        notificationToken,
        deviceInfo: { platform },
        deviceUniqId,
        contactId,
      }),
    onMessage: ({ title, body, data }) =>
      push.notify({
        title: title || data?.title || data?.aps?.alert || '',
        body: body || data?.body || '',
      }),
    onAction: event => console.info(`Push action performed: ${JSON.stringify(event)}`),
    onError: error => console.error(`Error on Push registration: ${JSON.stringify(error)}`),
  })
  await push.register()
}
