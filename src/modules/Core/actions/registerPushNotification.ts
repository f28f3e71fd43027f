/*
 * Tells the back end which installation of the app gets the messages of a contact. The contact
 * goes into a header, the rest into the body, partly under other names.
 */
import type { PushRegistration } from '@/helpers/device/initNotifications'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { settings } from '@/helpers/settings/settings'

interface Registration extends PushRegistration {
  /**
   * When left out, it is taken from deviceInfo, which is not sent itself.
   */
  platform?: string
  notificationAppId?: string
}

export const registerPushNotification = createApiAction<Registration>({
  argConfig: {
    contactId: { toHeaders: true },
    notificationToken: { toBody: true, rename: 'pushChannel' },
    platform: { toBody: true, defaultValue: ({ deviceInfo }) => deviceInfo.platform },
    deviceUniqId: { toBody: true, rename: 'installationId' },
    notificationAppId: {
      toBody: true,
      rename: 'appId',
      // A function, so that the setting is read when it is needed and not while this module loads.
      defaultValue: () => settings.NOTIFICATION_APP_ID,
    },
    deviceInfo: {},
  },
  preRequest: mainApi('POST', '/v2/pushnotifications/register'),
  then: {
    201: () => {},
    other: failWith('Error registering push notification'),
  },
})
