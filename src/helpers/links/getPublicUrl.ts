import { device } from '@/helpers/device/device'
import { settings } from '@/helpers/settings/settings'

/** The address of a page for other people and apps: a phone's shell has the app at one of its own. */
export const getPublicUrl = (path: string) =>
  (device.platform === 'web' ? window.location.origin : settings.HOST) + path
