/** What each entry of the browser's history tells of itself, beside what its page was handed over. */
interface HistoryEntry {
  /** Tells it from all others, also after another page has taken its place. */
  key: number
  /** The paths of the app's pages that have led here, backwards. */
  before: string[]
}

/** Browsers keep no more themselves. */
const mostBefore = 50

export const getHistoryEntry = (): HistoryEntry =>
  window.history.state?.entry ?? { key: Math.random(), before: [] }

const getNextEntry = (): HistoryEntry => ({
  key: Math.random(),
  before: [window.location.pathname, ...getHistoryEntry().before].slice(0, mostBefore),
})

/** All pages, links and redirects pass here. Older browsers tell nothing of the entries before one. */
const note = (method: 'pushState' | 'replaceState', getEntry: () => HistoryEntry) => {
  const change = window.history[method].bind(window.history)
  window.history[method] = (state, unused, url) =>
    change({ ...state, entry: getEntry() }, unused, url)
}

note('pushState', getNextEntry)
note('replaceState', getHistoryEntry)
// The first page of a visit was opened without them.
window.history.replaceState(window.history.state, '')
