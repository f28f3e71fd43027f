import { toLocale } from '@/helpers/dates/toLocale'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getActiveSite } from './getActiveSite'

/** Writes prices as the active site asks for them; nothing where it has no currency. */
export const createPriceFormatter = () => {
  const currency = getActiveSite()?.currency?.isoCode
  if (!currency) return
  return new Intl.NumberFormat(toLocale(getLanguageCode()), {
    style: 'currency',
    currency,
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  })
}
