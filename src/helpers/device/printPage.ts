/** Prints a page of its own, once its pictures are there. */
export const printPage = async (html: string) => {
  const frame = document.createElement('iframe')
  frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0'
  frame.srcdoc = html
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve))
  document.body.append(frame)
  await loaded
  frame.contentWindow?.print()
  // Some browsers print after `print` has returned, and don't say when.
  setTimeout(() => frame.remove(), 60_000)
}
