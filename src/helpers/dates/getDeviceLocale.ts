import { getLanguageCode } from '@/helpers/languages/getLanguageCode'

/** As the device writes dates; as the app does where the browser names a language that there isn't. */
export const getDeviceLocale = () => {
  try {
    return new Intl.Locale(navigator.language).toString()
  } catch {
    return getLanguageCode()
  }
}
