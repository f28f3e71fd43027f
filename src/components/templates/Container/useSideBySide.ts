import { useMediaQuery } from '@/components/hooks/useMediaQuery'

/** Whether there is room for columns beside each other: from the same width on as in the styles. */
export const useSideBySide = () => useMediaQuery('(min-width: 64em)')
