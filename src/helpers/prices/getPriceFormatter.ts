import { toLocale } from '@/helpers/dates/toLocale'

const formatters = new Map<string, Intl.NumberFormat | undefined>()

const create = (languageCode: string, currency: string) => {
  try {
    return new Intl.NumberFormat(toLocale(languageCode), {
      style: 'currency',
      currency,
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
    })
  } catch {
    return undefined
  }
}

/** None for a currency that doesn't exist. Each is made once: a long list asks for it often. */
export const getPriceFormatter = (languageCode: string, currency = '') => {
  const key = `${languageCode} ${currency}`
  if (!formatters.has(key)) formatters.set(key, create(languageCode, currency))
  return formatters.get(key)
}
