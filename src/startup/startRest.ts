import { ignoreStrayPresses } from '@/components/hooks/ignoreStrayPresses'
import { keepFocus } from '@/components/hooks/keepFocus'
import { leaveDialogsByBack } from '@/components/hooks/leaveDialogsByBack'
import { loadConsentBanner } from './loadConsentBanner'
import { loadFont } from './loadFont'
import { registerServiceWorker } from './registerServiceWorker'

/** What the first page can do without: it lies in a file of its own, for which nobody waits. */
export const startRest = () => {
  ignoreStrayPresses()
  keepFocus()
  leaveDialogsByBack()
  registerServiceWorker()
  loadFont()
  loadConsentBanner()
}
