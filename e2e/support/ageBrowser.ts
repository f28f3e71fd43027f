/** Runs in a page before the app: takes away what the oldest phones lack for which it is built. */
export const ageBrowser = () => {
  Reflect.deleteProperty(URL, 'canParse')
  Reflect.deleteProperty(window, 'navigation')
  for (const name of ['popover', 'showPopover', 'hidePopover', 'togglePopover']) {
    Reflect.deleteProperty(HTMLElement.prototype, name)
  }
}
