/*
 * Checks in a real browser which part of a tile takes a click, how its actions are split up, what
 * a screen reader is told and how the layout bears larger letters. Most handlers report to one
 * shared mock by name, so a test that reads its calls from the start has to clear it first.
 */
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { loadTexts } from '@/helpers/languages/texts'
import { Tile } from './Tile'

beforeAll(() => loadTexts('en-US'))

/**
 * The icon is the name in brackets, so that a test can find the icon apart from the name. The mock
 * below is read only on a click, when it exists.
 */
const toActions = (...names: string[]) =>
  names.map(name => ({ name, icon: `(${name})`, onClick: () => onClick(name) }))
const onClick = vi.fn()

// Text and expected calls: the description counts for the tile, while a button among the children
// calls neither.
test.each([
  ['Friday', ['tile']],
  ['Star', ['corner']],
  ['(Share)', ['Share']],
  ['Add', []],
])('a click on %s', async (text, calls) => {
  onClick.mockClear()
  await render(
    <Tile
      title="Party"
      description="Friday"
      cornerContent="Star"
      onCornerClick={() => onClick('corner')}
      onClick={() => onClick('tile')}
      actions={toActions('Share')}
    >
      <button type="button">Add</button>
    </Tile>,
  )
  // Forced, because something else may lie over the text and take the click in its place.
  await page.getByText(text).click({ force: true })
  // Flattened, a second call would show as a further entry, such as tile after corner.
  expect(onClick.mock.calls.flat()).toEqual(calls)
})

test('a corner without a use of its own belongs to the tile', async () => {
  const open = vi.fn()
  await render(<Tile title="Party" cornerContent="Star" onClick={open} />)
  await page.getByText('Star').click({ force: true })
  expect(open).toHaveBeenCalledOnce()
})

test('shows two actions at most, and the others on demand', async () => {
  onClick.mockClear()
  // In the order of the page and without the icons; buttons in a closed list are left out.
  const getNames = () =>
    page
      .getByRole('button')
      .elements()
      .map(button => button.textContent.replace(/\(.*\)/, '').trim())
  const { rerender } = await render(<Tile title="Party" actions={toActions('Share', 'Edit')} />)
  expect(getNames()).toEqual(['Share', 'Edit'])

  await rerender(<Tile title="Party" actions={toActions('Share', 'Edit', 'Delete')} />)
  expect(getNames()).toEqual(['more actions', 'Share'])
  await page.getByRole('button', { name: 'more actions' }).click()
  expect(getNames()).toEqual(['more actions', 'Edit', 'Delete', 'Share'])
  await page.getByRole('button', { name: 'Delete' }).click()
  expect(onClick).toHaveBeenCalledWith('Delete')
  expect(getNames()).toEqual(['more actions', 'Share'])
})

test('who listens hears what an action is for', async () => {
  await render(
    <Tile
      title="Party"
      cornerContent="Star"
      onCornerClick={onClick}
      actions={toActions('Share', 'Edit', 'Delete')}
    />,
  )
  for (const name of ['Star', 'Share', 'more actions']) {
    await expect.element(page.getByRole('button', { name })).toHaveAccessibleDescription('Party')
  }
})

test('letters half as large again leave a time whole: the actions take a line of their own', async () => {
  document.documentElement.style.fontSize = '150%'
  // Runs even if the test fails, as later tests share the document.
  onTestFinished(() => {
    document.documentElement.style.fontSize = ''
  })
  await render(
    <div style={{ width: 339 }}>
      <Tile title="Party" description="From: 11:15 AM" image="♫" actions={toActions('Share')} />
    </div>,
  )
  // The title surely fits on one line, so the same height means that the time didn't wrap.
  const getHeight = (text: string) => page.getByText(text).element().clientHeight
  expect(getHeight('From: 11:15 AM')).toBe(getHeight('Party'))
})
