import { toLocale } from '@/helpers/dates/toLocale'
import { getLanguageCode } from './getLanguageCode'

/** Compares names as the language of the app sorts them, and numbers in them by their value. */
export const getNameOrder = () =>
  new Intl.Collator(toLocale(getLanguageCode()), { numeric: true }).compare
