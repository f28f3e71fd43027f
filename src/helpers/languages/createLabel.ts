/*
 * Turns keys into the texts that pages show. A label looks in the page's namespaces in their
 * order, then in `All`, fills in the values, and then changes the case and adds the marks. A key
 * that is not found this way may name a namespace before its dot; failing that, the key itself is
 * shown.
 */
import { getOwn } from '@/helpers/records/getOwn'
import { settings } from '@/helpers/settings/settings'
import { changeCase } from './changeCase'
import type { Texts, TextTable } from './fillTexts'
import { getLanguageCode } from './getLanguageCode'
import { getSpokenLanguage } from './texts'
import type { Label, LabelOptions } from './types'

const marks = { whitespace: ' ', comma: ', ', colon: ': ', 'semi-colon': '; ' }

const writeMark = (mark: keyof typeof marks) => {
  // A mark of two parts stands apart from the word, but never begins a line.
  const isFrench = getSpokenLanguage(getLanguageCode()).startsWith('fr')
  // In French ": " gets a no-break space before its colon, while ", " has nothing to match and
  // stays.
  return isFrench ? marks[mark].replace(/[:;]/, '\u00a0$&') : marks[mark]
}

const transform = (text: string, { isString, textTransform, start, end }: LabelOptions) =>
  isString === false
    ? text
    : (start ? writeMark(start) : '') +
      changeCase(text, textTransform) +
      (end ? writeMark(end) : '')

const replaceAll = (text: string, values: LabelOptions['replace'] = {}) => {
  // A function gives the value as it is: in a text "$" would have a meaning.
  const replaceOne = (result: string, [name, value]: [string, string | number]) =>
    result.replaceAll(`{${name}}`, () => `${value}`)
  return Object.entries(values).reduce(replaceOne, text)
}

const replaceFirst = (text: string, values: LabelOptions['replace'] = {}) => {
  const [first] = Object.entries(values)
  return first ? text.replace(`{${first[0]}}`, () => ` ${first[1]} `) : text
}

/** Gives `label` for a page that uses these namespaces of a module. */
export const createLabel = (
  { shared, modules }: Texts,
  moduleId = '',
  namespaces: string[] = [],
): Label<string> => {
  const own = getOwn(modules, moduleId)
  // The module's own `All` is spread last, so its "apply" wins over the shared one.
  const tables: Record<string, TextTable> = { ...own, All: { ...shared, ...own?.All } }
  const find = (namespace: string, key: string) =>
    getOwn(getOwn(tables, namespace) ?? {}, key)?.replaceAll('@support@', settings.SUPPORT_EMAIL)

  return (key, options = {}) => {
    for (const namespace of [...namespaces, 'All']) {
      const text = find(namespace, key)
      const replace = options.isString === false ? replaceFirst : replaceAll
      // Values go in before the case changes, so "a" becomes "A" in "EINZUG IN A".
      if (text) return transform(replace(text, options.replace), options)
    }
    const [namespace = '', name] = key.split('.')
    // A text found by its namespace is given as it is, without values, case or marks.
    return (name && find(namespace, name)) || transform(key, options)
  }
}
