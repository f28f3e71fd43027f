/** How the window of an identity provider opens: it must not know who signed in before. */
export const IN_APP_BROWSER_OPTIONS = {
  zoom: 'no',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  location: 'no',
} as const
