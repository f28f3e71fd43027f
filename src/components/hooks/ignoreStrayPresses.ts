const controls = 'a, button, input, select, textarea, summary, [role]'

/** What a press is for: another text on the same button is another button. */
const identify = ({ target }: Event) => {
  if (!(target instanceof Element)) return [target]
  const control = target.closest('label')?.control ?? target.closest(controls)
  return [control ?? target, control?.textContent, window.location.pathname]
}

const isSecondTap = (tap: PointerEvent, last?: PointerEvent) =>
  last !== undefined &&
  tap.pointerType === 'touch' &&
  tap.timeStamp - last.timeStamp < 400 &&
  Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < 30

/**
 * The first click of a double click may change the page. Its second one was never meant for what lies
 * there by then; nor was a key that is still held down.
 */
export const ignoreStrayPresses = () => {
  let meant: unknown[] = []
  let lastTap: PointerEvent | undefined
  // Phones begin to count anew with each tap.
  let clicksBefore = 0
  const check = (event: Event, isRepeated: boolean) => {
    const pressed = identify(event)
    if (!isRepeated) meant = pressed
    else if (pressed.some((part, index) => part !== meant[index])) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
  }
  const countTap = (tap: PointerEvent) => {
    clicksBefore = isSecondTap(tap, lastTap) ? 1 : 0
    lastTap = tap
  }
  // A click that a key has made counts as none.
  const checkClick = (event: MouseEvent) =>
    check(event, event.detail > 0 && event.detail + clicksBefore > 1)
  const checkKey = (event: KeyboardEvent) => {
    if (event.key === 'Enter') check(event, event.repeat)
  }
  window.addEventListener('pointerdown', countTap, true)
  window.addEventListener('mousedown', checkClick, true)
  window.addEventListener('click', checkClick, true)
  window.addEventListener('keydown', checkKey, true)
  return () => {
    window.removeEventListener('pointerdown', countTap, true)
    window.removeEventListener('mousedown', checkClick, true)
    window.removeEventListener('click', checkClick, true)
    window.removeEventListener('keydown', checkKey, true)
  }
}
