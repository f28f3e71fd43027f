import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getPriceFormatter } from '@/helpers/prices/getPriceFormatter'
import { getActiveSite } from './getActiveSite'

/** Writes prices as the active site asks for them; nothing where it has no currency. */
export const createPriceFormatter = () =>
  getPriceFormatter(getLanguageCode(), getActiveSite()?.currency?.isoCode)
