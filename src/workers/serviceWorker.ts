import { ExpirationPlugin } from 'workbox-expiration'
import {
  cleanupOutdatedCaches,
  createHandlerBoundToURL,
  type PrecacheEntry,
  precacheAndRoute,
} from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'
import { CacheFirst } from 'workbox-strategies'

/** The files of the build, filled in by `serviceWorkerPlugin`. */
declare const PRECACHE_ENTRIES: PrecacheEntry[]

console.log('running sw-custom')

// A new version waits until all pages of the old one are closed: their parts belong together.
cleanupOutdatedCaches()
precacheAndRoute(PRECACHE_ENTRIES)

// Every page of the app is the index page. What lies below "/.auth/" is the host's own sign-in.
const indexPage = createHandlerBoundToURL('index.html')
registerRoute(new NavigationRoute(indexPage, { denylist: [/^\/\.auth\//] }))

registerRoute(
  ({ url }) => /^fonts\.(googleapis|gstatic)\.com$/.test(url.hostname),
  new CacheFirst({ cacheName: 'fonts', plugins: [new ExpirationPlugin({ maxEntries: 30 })] }),
)
