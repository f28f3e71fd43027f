/*
 * Writes a text in another case by the rules of the language that pages really speak.
 */
import { toLocale } from '@/helpers/dates/toLocale'
import { getLanguageCode } from './getLanguageCode'
import { getSpokenLanguage } from './texts'
import type { LabelOptions } from './types'

export const changeCase = (text: string, change: LabelOptions['textTransform']) => {
  if (!change) return text
  // The capital of a Turkish "i" keeps its dot.
  const locale = toLocale(getSpokenLanguage(getLanguageCode()))
  if (change === 'uppercase') return text.toLocaleUpperCase(locale)
  if (change === 'lowercase') return text.toLocaleLowerCase(locale)
  // The rest stays as written: "new {x}" gives "New {x}", and an empty text stays empty.
  return text.charAt(0).toLocaleUpperCase(locale) + text.slice(1)
}
