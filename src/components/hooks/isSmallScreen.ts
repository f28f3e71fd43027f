/** Read at the moment of the call: callers choose their layout with it while they render. */
export const isSmallScreen = () => window.matchMedia('(max-width: 991px)').matches
