/*
 * Passes the same sentence through the decoder in four forms and expects identical HTML each time;
 * its accents and curly quotes also exercise characters beyond ASCII.
 */
import { expect, test } from 'vitest'
import { decodeLegalText } from './decodeLegalText'

test.for<[form: string, text: string]>([
  ['HTML', '<p>Zoë’s “rights” & duties</p>'],
  ['entities', '&lt;p&gt;Zo&euml;&rsquo;s &#8220;rights&#x201d; &amp; duties&lt;/p&gt;'],
  ['Base64', 'PHA+Wm/Dq+KAmXMg4oCccmlnaHRz4oCdICYgZHV0aWVzPC9wPg=='],
  ['Base64 with entities', 'Jmx0O3AmZ3Q7Wm/Dq+KAmXMg4oCccmlnaHRz4oCdICYgZHV0aWVzJmx0Oy9wJmd0Ow=='],
])('a legal text is read from %s', ([, text]) => {
  expect(decodeLegalText(text)).toBe('<p>Zoë’s “rights” & duties</p>')
})
