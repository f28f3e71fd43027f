const controls = 'a, button, input, select, textarea, summary, [role]'

/** What a press is for: another text on the same button is another button. */
const identify = ({ target }: Event) => {
  if (!(target instanceof Element)) return [target]
  const control = target.closest('label')?.control ?? target.closest(controls)
  return [control ?? target, control?.textContent, window.location.pathname]
}

/**
 * The first click of a double click may change the page. Its second one was never meant for what lies
 * there by then; nor was a key that is still held down.
 */
export const ignoreStrayPresses = () => {
  let meant: unknown[] = []
  const check = (event: Event, isRepeated: boolean) => {
    const pressed = identify(event)
    if (!isRepeated) meant = pressed
    else if (pressed.some((part, index) => part !== meant[index])) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
  }
  const checkClick = (event: MouseEvent) => check(event, event.detail > 1)
  const checkKey = (event: KeyboardEvent) => {
    if (event.key === 'Enter') check(event, event.repeat)
  }
  window.addEventListener('mousedown', checkClick, true)
  window.addEventListener('click', checkClick, true)
  window.addEventListener('keydown', checkKey, true)
  return () => {
    window.removeEventListener('mousedown', checkClick, true)
    window.removeEventListener('click', checkClick, true)
    window.removeEventListener('keydown', checkKey, true)
  }
}
