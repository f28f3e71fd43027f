import { leaveTopDialog } from './leaveTopDialog'

/**
 * The back button of a browser ends an open dialog before it leaves the page, as that of a phone does.
 * What the app itself does to go back is meant for the page.
 */
export const leaveDialogsByBack = () => {
  const { navigation } = window
  const check = (event: NavigateEvent) => {
    const isBack =
      event.navigationType === 'traverse' &&
      event.destination.index < (navigation.currentEntry?.index ?? 0)
    if (isBack && event.userInitiated && event.cancelable && leaveTopDialog()) {
      event.preventDefault()
    }
  }
  // Older browsers have none.
  navigation?.addEventListener('navigate', check)
}
