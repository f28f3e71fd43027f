import { useWindowValue } from './useWindowValue'

/** Whether the window is of the size that a media query asks for. */
export const useMediaQuery = (query: string) =>
  useWindowValue(() => window.matchMedia(query).matches)
