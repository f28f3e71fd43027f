/*
 * Checks that the text is cleaned before it is printed, and that its frame is removed afterwards.
 */
import { expect, test, vi } from 'vitest'
import { printHtml } from './printHtml'

test('prints a cleaned text on a page of its own, which goes away later', async () => {
  // Faked before printing, so that the frame stays until the test runs the timers.
  vi.useFakeTimers()
  await printHtml('<p onclick="run()">Terms</p><script>run()</script>')
  const frame = document.querySelector('iframe')
  expect(frame?.contentDocument?.body.innerHTML).toBe('<p>Terms</p>')
  vi.runAllTimers()
  expect(document.querySelector('iframe')).toBeNull()
})
