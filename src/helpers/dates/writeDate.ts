import { toLocale } from './toLocale'

const formats = new Map<string, Intl.DateTimeFormat>()

// Who has travelled since reads the times of the new place.
document.addEventListener('visibilitychange', () => formats.clear())

/** No line ends within "02-01-2027" or a Chinese word, as it may after any hyphen or sign. */
const holdTogether = (text: string) => text.replace(/[-\p{Script=Han}](?=\S)/gu, '$&\u2060')

/**
 * Writes a date as a language does. To make a format takes a hundred times as long as to use it, and a
 * list has hundreds of dates: each format is made once.
 */
export const writeDate = (
  date: Date,
  languageCode: string,
  options: Intl.DateTimeFormatOptions,
) => {
  const key = languageCode + JSON.stringify(options)
  const format = formats.get(key) ?? new Intl.DateTimeFormat(toLocale(languageCode), options)
  formats.set(key, format)
  // Formats throw at a date that is none.
  return Number.isNaN(date.getTime()) ? String(date) : holdTogether(format.format(date))
}
