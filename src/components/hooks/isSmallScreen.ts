export const smallScreen = '(width < 62em)'

/** Read at the moment of the call: callers choose their layout with it while they render. */
export const isSmallScreen = () => window.matchMedia(smallScreen).matches
