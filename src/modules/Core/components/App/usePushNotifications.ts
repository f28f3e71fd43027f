import { useEffect } from 'react'
import { initNotifications, type PushRegistration } from '@/helpers/device/initNotifications'

export type RegisterPushNotification = (registration: PushRegistration) => unknown

/** Lets the phone receive the messages for this user. */
export const usePushNotifications = (register: RegisterPushNotification, contactId?: string) =>
  useEffect(() => {
    if (contactId) initNotifications(register, contactId).catch(console.error)
  }, [register, contactId])
