import { ignoreStrayPresses } from '@/components/hooks/ignoreStrayPresses'
import { keepFocus } from '@/components/hooks/keepFocus'
import { leaveDialogsByBack } from '@/components/hooks/leaveDialogsByBack'
import { recallFocus } from '@/components/hooks/recallFocus'
import { loadConsentBanner } from './loadConsentBanner'
import { registerServiceWorker } from './registerServiceWorker'

const address = 'https://fonts.googleapis.com/css2?family=Open+Sans:wght@400..700&display=swap'

/** Until the font is there, and without a network, the system's own one does. */
const loadFont = () => {
  const link = document.createElement('link')
  link.rel = 'stylesheet'
  // Otherwise the service worker can't tell a good answer from a failure, and keeps neither.
  link.crossOrigin = 'anonymous'
  link.href = address
  document.head.append(link)
}

/** What the first page can do without: it lies in a file of its own, for which nobody waits. */
export const startRest = () => {
  ignoreStrayPresses()
  keepFocus()
  recallFocus()
  leaveDialogsByBack()
  registerServiceWorker()
  loadFont()
  loadConsentBanner()
}
