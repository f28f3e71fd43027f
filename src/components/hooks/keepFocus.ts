const controls = 'a[href], :is(button, input, select, textarea):enabled'
const things = `:is(${controls}, [tabindex], [role="status"]:not(:empty)):not([tabindex="-1"])`
const typing = 'textarea, input:not([type="checkbox"], [type="radio"], [type="range"])'
const parts = 'dialog, main, #Page'

/** What comes first after the gap, or else lies before it, in the smallest part that has anything. */
const findNearest = (gap: Range) => {
  let area = gap.startContainer as Element | null
  for (; area; area = area.parentElement) {
    const shown = [...area.querySelectorAll<HTMLElement>(things)].filter(
      thing => thing.getClientRects().length > 0,
    )
    const next = shown.find(thing => gap.comparePoint(thing, 0) > 0) ?? shown.at(-1)
    if (next) return next
    if (area.matches(parts)) return area as HTMLElement
  }
}

const focus = (thing: HTMLElement | null | undefined) => {
  if (!thing) return
  // In a field itself, the focus would open a phone's keyboard.
  if (thing.matches(typing)) return focus(thing.parentElement)
  if (thing.tabIndex < 0) thing.tabIndex = -1
  thing.focus({ preventScroll: true })
}

/**
 * When what has the focus disappears from a page, the next thing gets it: without it, a keyboard or a
 * screen reader would begin at the top again.
 */
export const keepFocus = () => {
  let last: { thing: Node; path: string } | undefined
  const isNowhere = () => document.activeElement === document.body

  const remember = ({ target }: Event) => {
    last = { thing: target as Node, path: window.location.pathname }
  }
  // A tap beside everything takes the focus away as well, but what had it is still there.
  const forget = () =>
    queueMicrotask(() => {
      if (last?.thing.isConnected && isNowhere()) last = undefined
    })

  const observer = new MutationObserver(changes => {
    if (!last || last.thing.isConnected || !isNowhere()) return
    const { thing, path } = last
    last = undefined
    const change = changes.find(
      ({ target, removedNodes }) =>
        target.isConnected && [...removedNodes].some(node => node.contains(thing)),
    )
    const place = change?.target as Element | undefined
    // Another page begins in its own way.
    if (!place?.closest(parts) || path !== window.location.pathname) return

    const gap = new Range()
    const before = change?.previousSibling
    if (before?.parentNode === place) gap.setStartAfter(before)
    else gap.setStart(place, 0)
    gap.collapse(true)
    focus(findNearest(gap))
  })

  document.addEventListener('focusin', remember)
  document.addEventListener('focusout', forget)
  observer.observe(document, { childList: true, subtree: true })
  return () => {
    document.removeEventListener('focusin', remember)
    document.removeEventListener('focusout', forget)
    observer.disconnect()
  }
}
