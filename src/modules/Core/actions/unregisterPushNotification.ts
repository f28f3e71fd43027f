/*
 * Ends the push messages for one installation of the app. The phone and the app go into the body
 * under the names that the registration uses, so the back end can match the two.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { settings } from '@/helpers/settings/settings'

interface Device {
  deviceUniqId: string
  notificationAppId?: string
}

export const unregisterPushNotification = createApiAction<Device>({
  argConfig: {
    deviceUniqId: { toBody: true, rename: 'installationId' },
    notificationAppId: {
      toBody: true,
      rename: 'appId',
      // The same setting as in the registration; with another app id the two would not name the
      // same pair.
      defaultValue: () => settings.NOTIFICATION_APP_ID,
    },
  },
  preRequest: mainApi('DELETE', '/v2/pushnotifications/unregister', 'application/json'),
  then: {
    201: () => {},
    other: failWith('Error when unregistering push notification'),
  },
})
