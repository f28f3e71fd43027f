/*
 * Checks how a label finds a key and shapes its text: with German laid over English, with English
 * alone, and with Turkish as the language of the store. The two tables ask for the `Details`
 * namespace of `Stays`, so a text there comes before one in `All`. Where no text is found, the key
 * itself is expected.
 */
import { expect, test } from 'vitest'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { capitalize } from '@/helpers/languages/capitalize'
import { settings } from '@/helpers/settings/settings'
import { configureStore, store } from '@/helpers/store/store'
import { createLabel } from './createLabel'
import { fillTexts } from './fillTexts'
import type { LabelOptions } from './types'

const english = {
  shared: { today: 'Today', tomorrow: 'Tomorrow', apply: 'apply' },
  modules: {
    Stays: {
      All: { apply: 'Apply for a stay', 'Ref: Hint': 'A hint for all' },
      Details: {
        'Ref: Hint': 'A hint for details',
        'Ref: Title': 'Check into {lodge name}',
        'Ref: Twice': 'a {x} b {x} c',
        'Ref: Error': 'Write to @support@',
        'Ref: Empty': '',
      },
      List: { 'Ref: Empty list': 'No stays' },
    },
  },
}
const german = {
  shared: { today: 'Heute' },
  modules: { Stays: { Details: { 'Ref: Title': 'Einzug in {lodge name}' } } },
}
/**
 * German has no "tomorrow", so that text stays English, while "today" becomes "Heute".
 */
const texts = fillTexts(english, german)

// "Ref: Empty" has an empty text, which counts as none. "St. Mary" is split at its dot, but there
// is no namespace "St", so the key comes back whole.
test.each<[key: string, text: string, options?: LabelOptions]>([
  ['Ref: Title', 'Einzug in Haus $&', { replace: { 'lodge name': 'Haus $&' } }],
  ['Ref: Title', 'EINZUG IN A', { replace: { 'lodge name': 'a' }, textTransform: 'uppercase' }],
  ['Ref: Hint', 'A hint for details'],
  ['Ref: Empty', 'Ref: Empty'],
  ['apply', 'Apply for a stay'],
  ['today', 'Heute'],
  ['tomorrow', ', tomorrow: ', { textTransform: 'lowercase', start: 'comma', end: 'colon' }],
  ['new {x}', 'New {x}', { replace: { x: 1 }, textTransform: 'capitalize' }],
  ['List.Ref: Empty list', 'No stays', { textTransform: 'uppercase' }],
  ['St. Mary', 'St. Mary'],
  ['constructor', 'constructor'],
  ['constructor.name', 'constructor.name'],
])('in German, "%s" is "%s"', (key, text, options) => {
  expect(createLabel(texts, 'Stays', ['Details'])(key, options)).toBe(text)
})

// With `isString: false` only the first {x} is filled, between two blanks, and the case stays as
// it is.
test.each<[key: string, text: string, options?: LabelOptions]>([
  ['Ref: Twice', 'a 1 b 1 c', { replace: { x: 1 } }],
  [
    'Ref: Twice',
    'a  1  b {x} c',
    { isString: false, replace: { x: 1 }, textTransform: 'uppercase' },
  ],
  ['Ref: Error', 'Write to help@pirex.example'],
  ['Ref: Empty', 'Ref: Empty'],
])('in English, "%s" is "%s"', (key, text, options) => {
  // The address is read at each lookup, so it has to be set before the label is called.
  settings.SUPPORT_EMAIL = 'help@pirex.example'
  expect(createLabel(english, 'Stays', ['Details'])(key, options)).toBe(text)
})

test('capitals are those of the language', () => {
  provideFakeCore()
  configureStore()
  // The case rules follow the store's language, so this comes before the labels are called.
  store.dispatch({ type: 'APPLY_LANGUAGE', code: 'tr-TR' })
  const label = createLabel({ shared: { delete: 'silmek', site: 'il' }, modules: {} })
  expect(label('delete', { textTransform: 'uppercase' })).toBe('SİLMEK')
  expect(label('site', capitalize)).toBe('İl')
})
