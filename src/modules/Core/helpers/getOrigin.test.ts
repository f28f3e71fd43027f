/*
 * Puts a state into the history and checks the path that getOrigin reads back: "/" for a foreign
 * address or no state.
 */
import { expect, test } from 'vitest'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getOrigin } from './getOrigin'

test.each([
  [{ from: { pathname: '/order', search: '?table=7' } }, '/order?table=7'],
  [{ from: { pathname: '//evil.example/x' } }, '/'],
  [null, '/'],
])('from a page with %j a completed step leads to %s', (state, expected) => {
  appHistory.replace('/access/login', state)
  expect(getOrigin()).toBe(expected)
})
