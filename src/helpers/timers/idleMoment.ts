/** For what can be prepared while nothing else is going on. */
export const idleMoment = () =>
  new Promise<void>(resolve => {
    // Safari has no way to say when it is idle.
    if ('requestIdleCallback' in window) requestIdleCallback(() => resolve())
    else setTimeout(resolve, 200)
  })
