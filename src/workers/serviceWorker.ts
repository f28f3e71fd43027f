import { ExpirationPlugin } from 'workbox-expiration'
import {
  cleanupOutdatedCaches,
  PrecacheController,
  type PrecacheEntry,
  PrecacheRoute,
} from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'
import { CacheFirst } from 'workbox-strategies'

interface InstallEvent extends Event {
  waitUntil: (work: Promise<unknown>) => void
}

/** The files of the build, the most needed ones first, filled in by `serviceWorkerPlugin`. */
declare const PRECACHE_ENTRIES: Exclude<PrecacheEntry, string>[]

console.log('running sw-custom')

/** After a new release, hosts answer with the index page in place of the old one's files. */
const isWhole = ({ url }: Request, { ok, headers }: Response) =>
  ok && (url.endsWith('/index.html') || !headers.get('content-type')?.includes('html'))

const files = new PrecacheController({
  plugins: [
    {
      cacheWillUpdate: async ({ request, response }) =>
        isWhole(request, response) ? response : null,
    },
  ],
})
files.addToCacheList(PRECACHE_ENTRIES)

/** So many files load at once. Browsers open six connections to a host: one is left for the page. */
const lanes = 5

/** What an earlier try, or the last version, has left is not loaded again. */
const keepFiles = async (event: InstallEvent) => {
  const queue = PRECACHE_ENTRIES.values()
  const keepNext = async () => {
    for (const { url, revision } of queue) {
      const request = new Request(url, { cache: revision ? 'reload' : 'default' })
      const params = { cacheKey: files.getCacheKeyForURL(url) }
      await Promise.all(files.strategy.handleAll({ request, event, params }))
    }
  }
  await Promise.all(Array.from({ length: lanes }, keepNext))
}

// A new version waits until all pages of the old one are closed: their parts belong together.
addEventListener('install', event => {
  const install = event as InstallEvent
  install.waitUntil(keepFiles(install))
})
addEventListener('activate', files.activate)
cleanupOutdatedCaches()
registerRoute(new PrecacheRoute(files))

// Every page of the app is the index page. What lies below "/.auth/" is the host's own sign-in.
const indexPage = files.createHandlerBoundToURL('index.html')
registerRoute(new NavigationRoute(indexPage, { denylist: [/^\/\.auth\//] }))

registerRoute(
  ({ url }) => /^fonts\.(googleapis|gstatic)\.com$/.test(url.hostname),
  new CacheFirst({ cacheName: 'fonts', plugins: [new ExpirationPlugin({ maxEntries: 30 })] }),
)
