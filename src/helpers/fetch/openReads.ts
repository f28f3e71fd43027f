let controller = new AbortController()

/** The reads that the back end has yet to answer, for the user who is signed in. */
export const openReads = {
  get signal() {
    return controller.signal
  },
  /** For a logout: their answers would reach the next user. */
  abandon: () => {
    controller.abort()
    controller = new AbortController()
  },
}
