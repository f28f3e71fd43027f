declare global {
  interface Window {
    /** Of the index page, which is there even where the app's files are broken. */
    startAnew?: (reason: string) => void
    /** Tells the index page that they are not. */
    isAppLoaded?: boolean
  }
}

/** Where the index page notes why it has started the app anew. */
const key = 'failedStart'

let hasShownPage = false

/** Helps a window over a start that would end without a page, and over a page that breaks. */
export const rescue = {
  /** Why the last start failed: empty when the app's files were broken, null when it did not. */
  getReason: () => sessionStorage.getItem(key),
  /** After the first page, or a second failure, the app doesn't start anew by itself. */
  canStartAnew: () => Boolean(window.startAnew) && !hasShownPage && rescue.getReason() === null,
  /** Without what the last visit has left, except for the sign-in. Where that was tried already, a message says so. */
  startAnew: (error: unknown) => window.startAnew?.(String(error)),
  /** The first page ends the start. */
  end: () => {
    hasShownPage = true
    sessionStorage.removeItem(key)
  },
}
