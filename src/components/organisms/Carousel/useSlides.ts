import { useWindowValue } from '@/components/hooks/useWindowValue'

const narrow = { minWidth: 0, shown: 1.1, perStep: 1, hasArrows: false }

/** How many tiles a window of at least this width shows, in letters of usual size; the widest first. */
const layouts = [
  { minWidth: 60, shown: 3, perStep: 3, hasArrows: true },
  { minWidth: 48, shown: 4, perStep: 1, hasArrows: false },
  { minWidth: 33.75, shown: 3, perStep: 1, hasArrows: false },
  { minWidth: 27.5, shown: 2, perStep: 1, hasArrows: false },
  { minWidth: 18, shown: 1.8, perStep: 1, hasArrows: false },
]

const getLayout = () =>
  layouts.find(({ minWidth }) => window.matchMedia(`(min-width: ${minWidth}em)`).matches) ?? narrow

export const useSlides = () => useWindowValue(getLayout)
