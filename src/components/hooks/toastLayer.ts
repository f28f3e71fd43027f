import { getTopDialog } from './getTopDialog'

export const toastLayer = document.createElement('div')
toastLayer.className = 'toasts'
toastLayer.popover = 'manual'

/**
 * An open dialog covers all that lies outside, and silences it for screen readers: the toasts move
 * into it, and out again when it closes.
 */
export const raiseToasts = () => {
  if (!toastLayer.hasChildNodes()) return
  const place = getTopDialog() ?? document.body
  // Raising them makes the browser lay out the page at once: for nothing, where they are there.
  if (toastLayer.parentElement === place) return
  place.append(toastLayer)
  // Older phones lay them over the dialog without it.
  toastLayer.showPopover?.()
}
