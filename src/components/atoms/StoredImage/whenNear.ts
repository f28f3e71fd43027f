/** In screens a second: who goes past this fast looks at no picture. */
const rush = 2
const pause = 150

const onNear = new WeakMap<Element, () => void>()
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>()

let last = { at: 0, y: 0, speed: 0 }
addEventListener(
  'scroll',
  () => {
    const [at, y] = [performance.now(), window.scrollY]
    if (at === last.at) return
    const speed = Math.abs(y - last.y) / window.innerHeight / ((at - last.at) / 1000)
    last = { at, y, speed }
  },
  { passive: true },
)
const isRushing = () => last.speed > rush && performance.now() - last.at < pause

const forget = (element: Element) => {
  observer.unobserve(element)
  clearTimeout(timers.get(element))
}

const arrive = (element: Element) => {
  if (isRushing()) {
    timers.set(
      element,
      setTimeout(() => arrive(element), pause),
    )
    return
  }
  forget(element)
  onNear.get(element)?.()
}

/** One for all: a long list has hundreds of pictures. */
const observer = new IntersectionObserver(
  entries => {
    for (const { isIntersecting, target } of entries) {
      clearTimeout(timers.get(target))
      if (isIntersecting) arrive(target)
    }
  },
  // The second one is for rows of tiles, where the browser knows it.
  { rootMargin: '50%', scrollMargin: '50%' },
)

/**
 * Does something once an element has come near to the screen, unless one only rushes past it.
 * Returns what gives that up.
 */
export const whenNear = (element: Element, callback: () => void) => {
  onNear.set(element, callback)
  observer.observe(element)
  return () => forget(element)
}
