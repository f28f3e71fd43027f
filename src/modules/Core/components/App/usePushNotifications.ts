import { useEffect } from 'react'
import { device } from '@/helpers/device/device'
import { initNotifications, type PushRegistration } from '@/helpers/device/initNotifications'
import { hasSession } from '@/helpers/tokens/hasSession'

export type RegisterPushNotification = (registration: PushRegistration) => unknown

/** Lets the phone receive the messages for this user, and none while nobody is signed in. */
export const usePushNotifications = (register: RegisterPushNotification, contactId?: string) =>
  useEffect(() => {
    if (contactId) initNotifications(register, contactId).catch(console.error)
    // At each start: the logout may have been without a network.
    else if (!hasSession()) device.push?.unregister().catch(console.error)
  }, [register, contactId])
