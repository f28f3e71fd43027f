/** Who rushes past a picture doesn't wait for it. */
const secondsToStay = 0.4

const onNear = new WeakMap<Element, () => void>()
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>()

let scrolledAt = 0
const isScrolling = () => performance.now() - scrolledAt < 100
addEventListener(
  'scroll',
  () => {
    scrolledAt = performance.now()
  },
  { capture: true, passive: true },
)

const forget = (element: Element) => {
  observer.unobserve(element)
  clearTimeout(timers.get(element))
}

/** One for all: a long list has hundreds of pictures. */
const observer = new IntersectionObserver(
  entries => {
    for (const { isIntersecting, target } of entries) {
      clearTimeout(timers.get(target))
      if (!isIntersecting) continue
      const arrive = () => {
        forget(target)
        onNear.get(target)?.()
      }
      timers.set(target, setTimeout(arrive, isScrolling() ? secondsToStay * 1000 : 0))
    }
  },
  // The second one is for rows of tiles, where the browser knows it.
  { rootMargin: '50%', scrollMargin: '50%' },
)

/** Does something once an element has come near to the screen, and stays there. Returns what gives that up. */
export const whenNear = (element: Element, callback: () => void) => {
  onNear.set(element, callback)
  observer.observe(element)
  return () => forget(element)
}
