/*
 * Checks the building blocks for describing answers, mostly on one sample shape: a list that has
 * to be there, around fields that fall back when they are missing or unusable.
 */
import { object, optional, parse, safeParse, string } from 'valibot'
import { expect, test } from 'vitest'
import { listOf } from './listOf'
import { maybe } from './maybe'
import { plainText } from './plainText'
import { text } from './text'

const News = object({
  articles: listOf(
    object({ id: string(), title: text, author: maybe(object({ name: string() })) }),
  ),
  next: maybe(string()),
})

test('an answer is brought into shape, and loses only what nobody could use', () => {
  const answer = {
    articles: [
      { id: '1', title: null, author: { name: 4 }, secret: 'unknown fields are dropped' },
      null,
      { title: 'Without an id' },
      { id: '2', title: 'The terrace is open' },
    ],
    next: null,
  }
  // The author goes as a whole because its name is a number, while the null title becomes empty.
  // The comparison passes over keys that are undefined, such as "next".
  expect(parse(News, answer)).toEqual({
    articles: [
      { id: '1', title: '' },
      { id: '2', title: 'The terrace is open' },
    ],
  })
})

test.for([{}, { articles: null }, null, undefined, '<html>'])(
  'without its list, %j is no answer',
  answer => {
    expect(safeParse(News, answer).success).toBe(false)
    // Optional lets undefined through and nothing else, so null still fails.
    expect(safeParse(optional(News), answer).success).toBe(answer === undefined)
  },
)

test('names that were written for a web page read as people write them', () => {
  expect(parse(plainText, 'Cr&egrave;me br&ucirc;l&eacute;e &amp; tea')).toBe('Crème brûlée & tea')
  expect(parse(plainText, null)).toBe('')
})
