/** Below 62em, in words that Safari before 16.4 knows. */
export const smallScreen = 'not all and (min-width: 62em)'

/** Read at the moment of the call: callers choose their layout with it while they render. */
export const isSmallScreen = () => window.matchMedia(smallScreen).matches
