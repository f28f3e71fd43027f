import { toLocale } from '@/helpers/dates/toLocale'
import { getLanguageCode } from './getLanguageCode'

/** A number as the language of the app writes it, with nothing between its thousands. */
export const formatNumber = (value: number, options?: Intl.NumberFormatOptions) =>
  value.toLocaleString(toLocale(getLanguageCode()), { useGrouping: false, ...options })
