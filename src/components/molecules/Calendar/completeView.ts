/** What the calendar itself does only for those who see it, and point at it. */
export const completeView = (view: HTMLElement) => {
  for (const tile of view.querySelectorAll('.react-calendar__tile')) {
    if (tile.matches('.react-calendar__tile--active')) tile.setAttribute('aria-pressed', 'true')
    else tile.removeAttribute('aria-pressed')
  }
  // At the last month, the browser would take the focus from the arrow.
  const bar = view.querySelector('button:disabled:focus')?.parentElement
  if (!bar) return
  bar.tabIndex = -1
  bar.focus()
}
