import { navigate } from 'wouter/use-browser-location'
import { getHistoryEntry } from './historyEntry'

interface AppLocation {
  pathname: string
  /** With its "?", or empty. */
  search: string
  /** With its "#", or empty. */
  hash: string
  /** What the page that led here handed over, and the `entry` of the history. */
  state: unknown
}

// The router turns pushes and replacements into events. A new hash is a "popstate" as well.
const changes = ['popstate', 'pushState', 'replaceState']

/** Hears of a step back before the router does, which would show, and tell, a page that is only passed. */
let arrive: (() => void) | undefined
window.addEventListener('popstate', () => arrive?.())

/** The one history: what the router shows, also for code outside of components. */
export const appHistory = {
  get location(): AppLocation {
    const { pathname, search, hash } = window.location
    return { pathname, search, hash, state: window.history.state }
  },
  push: (path: string, state?: unknown) => navigate(path, { state }),
  replace: (path: string, state?: unknown) => navigate(path, { state, replace: true }),
  goBack: () => window.history.back(),
  /** For a page from which the user has just come: nobody wants to meet it twice on the way back. */
  returnTo: (path: string) =>
    getHistoryEntry().before[0] === path ? appHistory.goBack() : appHistory.replace(path),
  /** Puts a page in the place of all those below a path that have led here. */
  replaceBelow: (below: string, path: string) => {
    const isBelow = (other?: string) => other?.startsWith(`${below}/`)
    const count = [...getHistoryEntry().before, undefined].findIndex(other => !isBelow(other))
    if (count === 0) return appHistory.replace(path)
    arrive = () => {
      arrive = undefined
      if (!isBelow(window.location.pathname)) return
      appHistory.replace(path)
      // The browser is about to look for the place in the page that was passed.
      setTimeout(() => window.scrollTo(0, 0))
    }
    window.history.go(-count)
  },
  /** Returns the function that ends the listening. */
  listen: (onChange: (location: AppLocation) => void) => {
    const listener = () => onChange(appHistory.location)
    for (const change of changes) window.addEventListener(change, listener)
    return () => {
      for (const change of changes) window.removeEventListener(change, listener)
    }
  },
}
