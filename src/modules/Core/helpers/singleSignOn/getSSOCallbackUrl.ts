/*
 * Puts the configured host before the return path, for the back end to receive.
 */
import { settings } from '@/helpers/settings/settings'
import { getSSOReturnUrl } from './getSSOReturnUrl'

export const getSSOCallbackUrl = (username: string, geocode: string) =>
  settings.HOST + getSSOReturnUrl(username, geocode)
