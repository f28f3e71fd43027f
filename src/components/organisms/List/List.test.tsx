/*
 * Runs the list in a real browser and checks what a user's click or key brings about: which items
 * `onChange` reports, where a tap lands, and how the edit dialog submits or closes. Small builders
 * make the items, and tables of cases feed the selection and dialog tests. The list is given fixed
 * items, so a click reports a change but the rows themselves don't move on.
 */
import '@/components/styles/global.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { List } from './List'
import { ListControlType } from './ListControlType'
import type { ListItem, ListItemEdit } from './ListItem'

const box = (id: string, checked = false, others: Partial<ListItem> = {}): ListItem => ({
  id,
  label: id,
  control: { type: ListControlType.CHECKBOX, props: { checked } },
  ...others,
})

/**
 * Without a quantity the row counts as not chosen. The amount is set both on the item, where the
 * selection is read, and on the control.
 */
const counter = (id: string, quantity?: number): ListItem => ({
  id,
  label: id,
  quantity,
  control: {
    type: ListControlType.QUANTITY,
    props: { itemName: id, increaseLabel: 'more', decreaseLabel: 'less', min: 0, value: quantity },
  },
})

const radio = (id: string, checked: boolean): ListItem => ({
  id,
  label: id,
  control: { type: ListControlType.RADIO, props: { name: 'size', checked } },
})

/**
 * The note has no control and stands between the boxes, so that each case also shows that such a
 * row is never reported.
 */
const boxes = [box('Bread', true), { id: 'note', label: 'Note' }, box('Salad'), box('Soup', true)]

// The hidden 'Tip' is still reported because the selection is worked out from all items, not from
// the visible rows. In the last case 'Tea' goes from 1 to 0 and drops out, 'Milk' has no quantity,
// and only 'Rice' with 2 remains.
test.each<[change: string, items: ListItem[], role: string, name: string, selected: string[]]>([
  ['a third box', boxes, 'checkbox', 'Salad', ['Bread', 'Salad', 'Soup']],
  ['a box that was checked', boxes, 'checkbox', 'Soup', ['Bread']],
  [
    'a box beside a hidden one',
    [box('Tip', true, { hide: true }), box('Soup')],
    'checkbox',
    'Soup',
    ['Tip', 'Soup'],
  ],
  ['the radio button that was chosen', [radio('S', true), radio('M', false)], 'radio', 'S', ['S']],
  [
    'a quantity down to 0',
    [counter('Tea', 1), counter('Milk'), counter('Rice', 2)],
    'button',
    'Tea - less',
    ['Rice'],
  ],
])('reports the selection after a click on %s', async (_, items, role, name, selected) => {
  const onChange = vi.fn<(selected: ListItem[], id: string | number) => void>()
  const page = await render(<List items={items} onChange={onChange} />)
  await page.getByRole(role, { name }).click()
  // The defaults stand in when `onChange` was not called, so that the test fails at the comparison
  // below with a readable difference instead of while taking the call apart.
  const [[chosen = [], changedId] = []] = onChange.mock.calls
  expect(chosen.map(({ id }) => id)).toEqual(selected)
  // The name of the clicked element starts with the id of its row: 'Tea - less' contains 'Tea'.
  expect(name).toContain(changedId)
})

test('a changed quantity goes with its item', async () => {
  const onChange = vi.fn()
  const page = await render(<List items={[counter('Tea', 1)]} onChange={onChange} />)
  await page.getByRole('button', { name: 'Tea - more' }).click()
  // Only the item's own `quantity` becomes 2; the `value` inside its control is still 1, as it is
  // for the page to render the list anew.
  expect(onChange).toHaveBeenCalledExactlyOnceWith([{ ...counter('Tea', 1), quantity: 2 }], 'Tea')
})

test('a picture keeps off the label above it', async () => {
  const picture = { id: 'picture', label: 'Picture', value: <div>(flowers)</div>, wrapLine: true }
  const page = await render(<List items={[picture]} />)
  // A larger `top` lies further down the page, so the picture must begin below the end of the
  // label.
  const { bottom } = page.getByText('Picture').element().getBoundingClientRect()
  const { top } = page.getByText('(flowers)').element().getBoundingClientRect()
  expect(top).toBeGreaterThan(bottom)
})

test('a tap beside the text reaches what the row is for', async () => {
  const onChange = vi.fn()
  const page = await render(
    <List
      items={[box('Soup'), { id: 'site', label: 'Site', path: '/sites' }]}
      onChange={onChange}
    />,
  )
  const rows = page.getByRole('listitem')
  // Positions count from the row's top left corner. At 180 pixels across, the click lands beside
  // these short labels, so it works only if the area around the text reacts too.
  await rows.first().click({ position: { x: 180, y: 5 } })
  expect(onChange).toHaveBeenCalledOnce()
  await rows.last().click({ position: { x: 180, y: 30 } })
  expect(window.location.pathname).toBe('/sites')
})

/**
 * Renders one editable row, opens its dialog and sends the keys one entry after the other. The
 * handler answers nothing unless the settings bring another, so whatever is submitted is accepted.
 */
const edit = async (settings: Partial<ListItemEdit>, ...keys: string[]) => {
  const handleSubmit = vi.fn()
  const item = { id: 'mobile', label: 'Mobile', value: '112', edit: { handleSubmit, ...settings } }
  const page = await render(<List items={[item]} />)
  await page.getByRole('button', { name: 'Mobile' }).click()
  // Keys go to whatever has the focus, so typing must wait until the dialog is there.
  await expect.element(page.getByRole('alertdialog')).toBeVisible()
  for (const key of keys) await userEvent.keyboard(key)
  return { page, handleSubmit }
}

/**
 * Refuses up to two characters: '9' is dropped, '999' passes.
 */
const isLong = (value: string) => value.length > 2

test.each<[name: string, settings: Partial<ListItemEdit>, keys: string[], submitted: string[]]>([
  ['passes on the new value', { validate: isLong }, ['999', '{Enter}'], ['999']],
  ['drops a value that is refused', { validate: isLong }, ['9', '{Enter}'], []],
  ['takes an empty value when nothing forbids it', {}, ['{Enter}'], ['']],
  ['does nothing when it is left', {}, ['999', '{Escape}'], []],
])('the edit dialog %s, and closes', async (_, settings, keys, submitted) => {
  const { page, handleSubmit } = await edit(settings, ...keys)
  await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument()
  // Flattening the calls keeps no call apart from a call with an empty text: the first gives an
  // empty list, the second a list with one empty string.
  expect(handleSubmit.mock.calls.flat()).toEqual(submitted)
})

// Text is typed and left behind first, so that the second opening proves it was cleared and not
// merely never filled.
test('the edit dialog starts empty, with the current value as a hint', async () => {
  const { page } = await edit({}, '999', '{Escape}')
  await page.getByRole('button', { name: 'Mobile' }).click()
  const field = page.getByRole('textbox', { name: 'Mobile' })
  await expect.element(field).toHaveFocus()
  await expect.element(field).toHaveValue('')
  await expect.element(field).toHaveAttribute('placeholder', '112')
})

test('the edit dialog can ask for a confirmation alone', async () => {
  const { page, handleSubmit } = await edit({ message: 'Sure?', confirmButtonLabel: 'Yes' })
  await expect.element(page.getByText('Sure?')).toBeVisible()
  // `elements()` answers with an empty list when nothing matches, where `element()` would throw.
  expect(page.getByRole('textbox').elements()).toEqual([])
  await page.getByRole('button', { name: 'Yes' }).click()
  expect(handleSubmit).toHaveBeenCalledOnce()
})
