/*
 * Plays double clicks, taps and a held key against a page that changes under the first press, and
 * counts which of them get through. The guard listens on the window and is put up before each test
 * and taken down after it, so no listeners or remembered presses reach the next one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { ignoreStrayPresses } from './ignoreStrayPresses'

let stop: () => void
beforeEach(() => {
  stop = ignoreStrayPresses()
})
afterEach(() => {
  stop()
  document.body.replaceChildren()
})

/** A button that covers the one before. */
const addButton = (name: string, onClick: () => void) => {
  const button = document.createElement('button')
  button.textContent = name
  // Fixed over the whole window, a later button lies on top, so a second press at the same point
  // hits it.
  button.style.cssText = 'position: fixed; inset: 0'
  button.onclick = onClick
  document.body.append(button)
  return button
}

test.each([
  [
    'another button',
    (button: HTMLElement, onNext: () => void) => {
      button.remove()
      addButton('Yes', onNext).focus()
    },
  ],
  [
    'the same button with another text',
    (button: HTMLElement, onNext: () => void) => {
      button.textContent = 'Yes'
      button.onclick = onNext
    },
  ],
])('the second click of a double click does not hit %s', async (_, change) => {
  const onNext = vi.fn()
  const button = addButton('Preferences', () => change(button, onNext))
  await userEvent.dblClick(button)
  expect(onNext).not.toHaveBeenCalled()
  await userEvent.click(document.body.lastElementChild as Element)
  expect(onNext).toHaveBeenCalledOnce()
})

/** As a phone tells it: every tap is the first one. */
const tap = (clientX: number) => {
  for (const type of ['pointerdown', 'mousedown', 'click']) {
    const options = { bubbles: true, cancelable: true, detail: 1, pointerType: 'touch', clientX }
    document.elementFromPoint(clientX, 9)?.dispatchEvent(new PointerEvent(type, options))
  }
}

test('nor does the second tap of a finger, but one at another place counts', () => {
  const onNext = vi.fn()
  addButton('Preferences', () => addButton('Yes', onNext))
  tap(9)
  // 3 px from the last tap and at once after it: within 30 px and 400 ms, so it counts as the
  // second. At 99 the distance is 87 px, and the tap counts anew.
  tap(12)
  expect(onNext).not.toHaveBeenCalled()
  tap(99)
  expect(onNext).toHaveBeenCalledOnce()
})

test('a double click counts twice where nothing has changed', async () => {
  const onClick = vi.fn()
  // The second click is a repeated one too, but element, text and path are the same as at the
  // first, so it passes.
  await userEvent.dblClick(addButton('+', onClick))
  expect(onClick).toHaveBeenCalledTimes(2)
})

test('a key that is held down presses only what it was pressed for', async () => {
  const onNext = vi.fn()
  addButton('Close', () => addButton('Close', onNext).focus()).focus()
  // Holds Enter for three keydowns. The first opens the next button and moves the focus there; the
  // others are repeats on another element, though its text is the same.
  await userEvent.keyboard('{Enter>3/}')
  expect(onNext).not.toHaveBeenCalled()
})
