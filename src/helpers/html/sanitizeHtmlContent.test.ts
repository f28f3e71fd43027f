/*
 * Runs markup through the two cleaners, one for texts and one for drawings, and compares the exact
 * markup that comes out. The rows show what goes with its content, like `script`, and what loses
 * only its tags, like `form`.
 */
import { expect, test } from 'vitest'
import { sanitizeHtmlContent } from './sanitizeHtmlContent'
import { sanitizeSvg } from './sanitizeSvg'

// A style that loses all its declarations stays as an empty attribute, and kept ones keep their
// blanks, hence ` color`. `constructor` is there because a plain lookup in the table of styles
// would find the one that every object inherits.
test.each([
  [
    '<p style="color: #1a2b3c; font-size: 12px">a</p>',
    '<p style="color: #1a2b3c; font-size: 12px">a</p>',
  ],
  ['<p style="color: red; font-size: 1.5em; text-align: justify">a</p>', '<p style="">a</p>'],
  [
    '<p style="position: fixed; constructor: a; color: rgb( 1, 2 ,3 )">a</p>',
    '<p style=" color: rgb( 1, 2 ,3 )">a</p>',
  ],
  ['<del class="x" id="y" onclick="z()" title="t">a</del>', '<del title="t">a</del>'],
  ['<img src="/a.png" alt="" onerror="z()" width="9">', '<img src="/a.png" alt="">'],
  ['<p src="/a.png" alt="b">a</p>', '<p>a</p>'],
  ['<a href="mailto:a@b.example">a</a>', '<a href="mailto:a@b.example">a</a>'],
  ['<a href="java\tscript:z()">a</a><a href="ftp://b">b</a>', '<a>a</a><a>b</a>'],
  ['<style>p { color: red }</style><script>z()</script><form>a<input></form>', 'a'],
])('%s is shown as %s', (html, expected) => {
  expect(sanitizeHtmlContent(html)).toBe(expected)
})

// References such as `#a` stay within the drawing and are kept. One outside address costs the
// whole attribute, even beside a good one as in `filter`, and so does a backslash, which can spell
// `url` in another way.
test.each([
  ['<path d="M0 0h9" onclick="z()"/>', '<path d="M0 0h9"></path>'],
  ['<style>* { fill: red }</style><a href="#a"><g class="loading"/></a>', '<g></g>'],
  [
    '<path style="fill:#123;position:fixed;stroke:url(#a)" transform="scale(2) rotate(9)"/>',
    '<path style="fill:#123;stroke:url(#a)" transform="scale(2) rotate(9)"></path>',
  ],
  ['<path fill="url(//b.example)" mask="image-set(\'//b.example\')"/>', '<path></path>'],
  ['<path style="fill:u\\72l(//b.example)" filter="url(#a) url(//b.example)"/>', '<path></path>'],
  ['<image href="https://b.example/a.png"/>', '<image></image>'],
  ['<image href="data:image/png;base64,AA"/>', '<image href="data:image/png;base64,AA"></image>'],
])('of a drawing, %s becomes %s', (part, expected) => {
  expect(sanitizeSvg(`<svg>${part}</svg>`)).toBe(`<svg>${expected}</svg>`)
})
