/*
 * Writes a number of bytes in the largest fitting unit, in the manner of the given language.
 */
import { toLocale } from '@/helpers/dates/toLocale'

const units = ['byte', 'kilobyte', 'megabyte', 'gigabyte']

export const formatFileSize = (bytes: number, languageCode: string) => {
  // Each 10 in the logarithm is one unit: 9,000,000 gives 23.1, so power 2 and "8.6 MB" in
  // English. Zero counts as 1 here, as its logarithm is -Infinity, and sizes past the last unit
  // stay in gigabytes.
  const power = Math.min(Math.floor(Math.log2(bytes || 1) / 10), units.length - 1)
  return (bytes / 1024 ** power).toLocaleString(toLocale(languageCode), {
    style: 'unit',
    unit: units[power],
    // The short form of a byte has no plural.
    unitDisplay: power ? 'short' : 'long',
    maximumFractionDigits: 1,
  })
}
