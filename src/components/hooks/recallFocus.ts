import { getHistoryEntry } from '@/helpers/navigation/historyEntry'

const controls = '#Content :is(a[href], button)'
const timeBetweenLooks = 50
/** In milliseconds, too. Whoever waits longer for the rest of a page has begun to read it. */
const patience = 3000

/** What stays the same when the page is built anew. */
const identify = (control: Element) =>
  [
    window.location.pathname,
    control.getAttribute('href'),
    control.getAttribute('aria-label'),
    control.textContent,
  ].join(' ')

/**
 * Whoever comes back to a page by key or by ear goes on where they left it: what they used there last
 * gets the focus as soon as it is there, unless they have begun something else.
 */
export const recallFocus = () => {
  /** By the key of the page's entry in the browser's history. */
  const lastUsed = new Map<number, string>()
  let looking: ReturnType<typeof setInterval> | undefined

  const note = ({ target }: Event) => {
    const control = target instanceof Element && target.closest(controls)
    if (control) lastUsed.set(getHistoryEntry().key, identify(control))
  }
  // Safari gives no link the focus that is pressed. A finger leaves a detail, a screen reader none.
  const noteClick = (event: MouseEvent) => {
    if (event.detail === 0) note(event)
  }

  const stop = () => clearInterval(looking)
  const recall = () => {
    stop()
    const wanted = lastUsed.get(getHistoryEntry().key)
    if (!wanted) return
    const end = Date.now() + patience
    looking = setInterval(() => {
      const all = [...document.querySelectorAll<HTMLElement>(controls)]
      const control = all.find(candidate => identify(candidate) === wanted)
      // Until somebody uses something, only the title may have the focus.
      const isFree = (document.activeElement as HTMLElement | null)?.tabIndex === -1
      if (isFree) control?.focus({ preventScroll: true })
      if (!isFree || control || Date.now() > end) stop()
    }, timeBetweenLooks)
  }

  window.addEventListener('focusin', note)
  window.addEventListener('click', noteClick, true)
  window.addEventListener('popstate', recall)
  window.addEventListener('keydown', stop, true)
  window.addEventListener('pointerdown', stop, true)
}
