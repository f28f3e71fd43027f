import { useWindowValue } from '@/components/hooks/useWindowValue'

export type NavDirection = 'horizontal' | 'vertical'

/** How many places the window has for services, beside the one for Home. */
export const useRoom = (direction: NavDirection) =>
  useWindowValue(() => {
    // Large letters need larger places.
    const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16
    const places =
      direction === 'vertical'
        ? (window.innerHeight - 100) / (90 * scale) - 1
        : Math.min(window.innerWidth / (80 * scale) - 1, 5)
    return Math.max(Math.floor(places), 0)
  })
