import { getPriceFormatter } from './getPriceFormatter'

/** An amount as people read it; empty without an amount, or where the site has no currency. */
export const getPrice = (
  amount: number | null | undefined,
  languageCode: string,
  currency?: string,
) => (amount == null ? '' : (getPriceFormatter(languageCode, currency)?.format(amount) ?? ''))
