import type { NotificationLook } from '@/components/molecules/Notification/Notification'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'

interface LoginNotification {
  look: NotificationLook
  title?: string
  children?: string
}

/** What a page hands to the login page. */
export interface LoginState {
  /** Where the login leads. */
  from: { pathname: string }
  /** How the step ended that leads to the login. */
  notification?: LoginNotification
}

/** The way to the page that somebody had asked for goes on after a detour. */
export const createLoginState = (notification?: LoginNotification): LoginState => ({
  from: { pathname: sessionStorage.getItem(LOGIN_STORAGE_KEYS.RETURN_URL) ?? '/' },
  notification,
})
