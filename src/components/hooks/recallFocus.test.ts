import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { recallFocus } from './recallFocus'

recallFocus()

const showPage = () => {
  document.body.innerHTML = '<main id="Content"><button>Filter</button></main>'
}
const showList = () =>
  document
    .querySelector('main')
    ?.insertAdjacentHTML('beforeend', '<a href="/soup">Soup</a><button>Choose salad</button>')

test.for([
  ['the link that was used', 'Soup', 'Soup'],
  ['the button that was used', 'Choose salad', 'Choose salad'],
  ['what somebody has gone to since', 'Soup', 'Filter'],
] as const)('back on a list that comes late, the focus is on %s', async ([, used, next]) => {
  window.history.pushState(null, '', '/menu')
  showPage()
  showList()
  page.getByText(used).element().focus()
  window.history.pushState(null, '', '/soup')
  window.history.back()
  await vi.waitFor(() => expect(window.location.pathname).toBe('/menu'))
  showPage()
  if (next === 'Filter') await userEvent.tab()
  await waitSeconds(0.1)
  showList()
  await waitSeconds(0.1)
  await expect.element(page.getByText(next)).toHaveFocus()
})
