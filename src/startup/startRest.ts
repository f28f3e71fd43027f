import { ignoreStrayPresses } from '@/components/hooks/ignoreStrayPresses'
import { keepFocus } from '@/components/hooks/keepFocus'
import { loadConsentBanner } from './loadConsentBanner'
import { loadFont } from './loadFont'
import { registerServiceWorker } from './registerServiceWorker'

/** What the first page can do without: it lies in a file of its own, for which nobody waits. */
export const startRest = () => {
  ignoreStrayPresses()
  keepFocus()
  registerServiceWorker()
  loadFont()
  loadConsentBanner()
}
