/*
 * Tells by object identity whether `readOnce` has parsed an answer anew or given back the one it
 * kept.
 */
import { object, string } from 'valibot'
import { expect, test } from 'vitest'
import { readOnce } from './readOnce'

test('an answer is read again only where it has changed, and none is taken for the last one', async () => {
  const read = readOnce(object({ dish: string() }))
  const soup = await read(Response.json({ dish: 'Soup' }))
  expect(soup).toEqual({ dish: 'Soup' })
  expect(await read(Response.json({ dish: 'Soup' }))).toBe(soup)
  expect(await read(Response.json({ dish: 'Stew' }))).toEqual({ dish: 'Stew' })
  // Fails the description, which also clears the kept answer: the next stew is parsed afresh.
  expect(await read(Response.json({}))).toBeUndefined()
  expect(await read(Response.json({ dish: 'Stew' }))).toEqual({ dish: 'Stew' })
})
