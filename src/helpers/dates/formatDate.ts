import { toLocale } from './toLocale'

export const formatDate = (date: Date, languageCode: string) =>
  date.toLocaleDateString(toLocale(languageCode), {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  })
