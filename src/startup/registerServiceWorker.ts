/*
 * Registers the service worker where the browser has support for it and the app's files share the
 * page's origin. On a local host the script's address is checked first, since a worker may be
 * there without a script of this app. The outcome is only logged: nobody waits for it.
 */
import { settings } from '@/helpers/settings/settings'

const localHost = /^(localhost|\[::1\]|127(\.\d{1,3}){3})$/

const tellNews = (registration: ServiceWorkerRegistration) => {
  const worker = registration.installing
  worker?.addEventListener('statechange', () => {
    if (worker.state !== 'installed') return
    // With a controller, an older worker still serves the page and the new one has to wait;
    // without one, this is the first installation.
    console.log(
      navigator.serviceWorker.controller
        ? 'New content is available and will be used when all tabs for this page are closed.'
        : 'Content is cached for offline use.',
    )
  })
}

const register = async (address: string) => {
  try {
    const registration = await navigator.serviceWorker.register(address)
    registration.addEventListener('updatefound', () => tellNews(registration))
  } catch (error) {
    console.error('Error during service worker registration:', error)
  }
}

/** On a developer's machine another app may have left its worker at this address. */
const registerLocally = async (address: string) => {
  // Not awaited: this promise stays pending as long as no worker is active, and would hold up the
  // check below.
  navigator.serviceWorker.ready.then(() =>
    console.log('This web app is being served cache-first by a service worker.'),
  )
  try {
    const { status, headers } = await fetch(address, { headers: { 'Service-Worker': 'script' } })
    const type = headers.get('Content-Type')
    if (status !== 404 && (!type || type.includes('javascript'))) return register(address)
  } catch {
    return console.log('No internet connection found. App is running in offline mode.')
  }
  // Reached on a 404 or a type other than a script, such as an HTML page given for any address.
  // The reload comes after the removal, so that the page is loaded without the old worker.
  const registration = await navigator.serviceWorker.ready
  await registration.unregister()
  window.location.reload()
}

/** Lets the app start without a network, from the second visit on. */
export const registerServiceWorker = () => {
  console.log('registering service worker')
  const { origin, hostname } = window.location
  if (!('serviceWorker' in navigator)) return
  // Browsers refuse a worker from another origin. A relative PUBLIC_URL resolves against the
  // page's own and passes.
  if (new URL(settings.PUBLIC_URL, origin).origin !== origin) return
  const address = `${settings.PUBLIC_URL}/sw.js`
  if (localHost.test(hostname)) registerLocally(address)
  else register(address)
}
