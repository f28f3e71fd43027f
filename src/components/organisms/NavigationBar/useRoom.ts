import { useSyncExternalStore } from 'react'

export type NavDirection = 'horizontal' | 'vertical'

const watchWindow = (onChange: () => void) => {
  window.addEventListener('resize', onChange)
  return () => window.removeEventListener('resize', onChange)
}

/** How many places the window has for services, beside the one for Home. */
export const useRoom = (direction: NavDirection) =>
  useSyncExternalStore(watchWindow, () => {
    // Large letters need larger places.
    const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16
    const places =
      direction === 'vertical'
        ? (window.innerHeight - 100) / (90 * scale) - 1
        : Math.min(window.innerWidth / (80 * scale) - 1, 5)
    return Math.max(Math.floor(places), 0)
  })
