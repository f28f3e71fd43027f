/*
 * Runs pickLanguage on small texts and compares the joined result, including codes without a match
 * and marks without a partner. In the unclosed case the split at "[lang:" leaves "en]b", which has
 * no closing mark, so it is kept whole as "en]b".
 */
import { expect, test } from 'vitest'
import { pickLanguage } from './pickLanguage'

const text = 'Hi. [lang:en-US]Open[/lang:en-US][lang:fr-FR]Ouvert[/lang:fr-FR] [Map](/map)'

test.each([
  ['the blocks of the language', text, 'fr-FR', 'Hi. Ouvert [Map](/map)'],
  ['the first language where there is none', text, 'de-DE', 'Hi. Open [Map](/map)'],
  ['the first language for another spelling', text, 'fr-fr', 'Hi. Open [Map](/map)'],
  [
    'nothing of an empty block',
    '[lang:en-US][/lang:en-US][lang:fr-FR]Oui[/lang:fr-FR]',
    'en-US',
    '',
  ],
  ['every block of the language', '[lang:en]a[/lang:en]-[lang:en]b[/lang:en]', 'en', 'a-b'],
  ['a block that was never closed', 'a [lang:en]b', 'en', 'a en]b'],
  ['a text without blocks', '[1] a [/lang:en] b', 'en', '[1] a [/lang:en] b'],
])('keeps %s', (_, markdown, language, expected) => {
  expect(pickLanguage(markdown, language)).toBe(expected)
})
