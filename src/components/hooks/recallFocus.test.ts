/*
 * Goes back to a page whose list is built late, and checks what gets the focus. The control is
 * noted when it is focused, under the key of its history entry; `popstate` then starts a search
 * that repeats until the control is there or a key stops it.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { recallFocus } from './recallFocus'

// Once for all tests, as it gives back nothing that would take its listeners away.
recallFocus()

const showPage = () => {
  document.body.innerHTML = '<main id="Content"><button>Filter</button></main>'
}
const showList = () =>
  document
    .querySelector('main')
    ?.insertAdjacentHTML('beforeend', '<a href="/soup">Soup</a><button>Choose salad</button>')

test.for<[next: string, used: string, focused: string | undefined, key?: string]>([
  ['the link that was used', 'Soup', 'Soup'],
  ['the button that was used', 'Choose salad', 'Choose salad'],
  ['what somebody has gone to since', 'Soup', 'Filter', '{Tab}'],
  ['nothing where somebody has begun to read', 'Soup', undefined, '{ArrowDown}'],
])('back on a list that comes late, the focus is on %s', async ([, used, focused, key]) => {
  window.history.pushState(null, '', '/menu')
  showPage()
  showList()
  page.getByText(used).element().focus()
  window.history.pushState(null, '', '/soup')
  window.history.back()
  // Going back happens later than the call, so the page is built anew only after the path has
  // changed.
  await vi.waitFor(() => expect(window.location.pathname).toBe('/menu'))
  showPage()
  // Both keys end the search, but Tab also moves the focus to Filter, while the arrow leaves it
  // nowhere.
  if (key) await userEvent.keyboard(key)
  // Time for some looks, 50 ms apart, that don't find the list yet.
  await waitSeconds(0.1)
  showList()
  await waitSeconds(0.1)
  await expect.poll(() => document.querySelector(':focus')?.textContent).toBe(focused)
})
