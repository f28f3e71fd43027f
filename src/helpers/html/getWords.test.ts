/*
 * Checks where words part: `Thurs</b>day` stays one word, list items and line breaks get a space,
 * and scripts leave nothing.
 */
import { expect, test } from 'vitest'
import { getWords } from './getWords'

test.each([
  [
    '<h2>Grill</h2><p>Every <b>Thurs</b>day,<br>from 6 &amp; on</p>',
    'Grill Every Thursday, from 6 & on',
  ],
  ['<ul><li>Tea</li><li>Cake</li></ul>  a <3\n b', 'Tea Cake a <3 b'],
  ['<script>run()</script><style>p{}</style><img src="x" onerror="run()" alt="a>b">Hi', 'Hi'],
  ['', ''],
])('%s says "%s"', (html, words) => {
  expect(getWords(html)).toBe(words)
})
