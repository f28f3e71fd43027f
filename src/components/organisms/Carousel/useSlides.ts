import { useWindowValue } from '@/components/hooks/useWindowValue'

const narrow = { minWidth: 0, shown: 1.8, perStep: 1, hasArrows: false }

/** How many tiles a window of at least this width shows, the widest first. */
const layouts = [
  { minWidth: 960, shown: 3, perStep: 3, hasArrows: true },
  { minWidth: 768, shown: 4, perStep: 1, hasArrows: false },
  { minWidth: 540, shown: 3, perStep: 1, hasArrows: false },
  { minWidth: 440, shown: 2, perStep: 1, hasArrows: false },
]

const getLayout = () => layouts.find(({ minWidth }) => window.innerWidth >= minWidth) ?? narrow

export const useSlides = () => useWindowValue(getLayout)
