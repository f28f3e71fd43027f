/*
 * Checks the tile in a browser: what a click or a key sets off, which addresses become links, and
 * whether texts fit into the room they have. Clicks are judged by the order of the calls they
 * cause, collected in one list. The layout tests compare measured boxes, so they need the global
 * styles and, in places, a fixed width. None of them needs a picture from the network.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { RefreshIcon } from '@/components/atoms/Icons/RefreshIcon'
import { Status } from '@/components/atoms/Status/Status'
import { appHistory } from '@/helpers/navigation/appHistory'
import '@/components/styles/global.css'
import { CardTile, type CardTileProps } from './CardTile'

/**
 * An empty drawing within the address itself: it takes the place of a picture without a request.
 */
const picture = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>'
/**
 * The first name holds a path, because a navigation is recorded by its path; the other two are
 * mere marks for handlers.
 */
const [opensLink, callsTile, callsAction] = ['/events/1', 'tile', 'action']

// The inner target comes first and the tile last, since the click rises from one to the other. The
// button within the text has no handler and lies outside the link, so only the tile hears of it.
test.each([
  ['the picture', 'Terrace', [opensLink, callsTile]],
  ['the text', 'Friday', [opensLink, callsTile]],
  ['an action', 'Call', [callsAction, callsTile]],
  ['a button within the text', '12 places', [callsTile]],
])('a click on %s', async (_, text, expected) => {
  const calls: string[] = []
  // Navigations go into the same list as the handlers' marks, which makes their order comparable.
  const stop = appHistory.listen(({ pathname }) => calls.push(pathname))
  await render(
    <CardTile
      title="Tea &amp; cake"
      description="Friday"
      addendum={<button type="button">12 places</button>}
      imgInfo={{ src: picture, alt: 'Terrace' }}
      linkPath={opensLink}
      tileAction={() => calls.push(callsTile)}
      highlightedActions={[{ text: 'Call', action: () => calls.push(callsAction) }]}
    />,
  )
  // The text is either visible or the `alt` of the picture, so both are looked up. With `force`
  // the click goes ahead even if the lead lies over the target.
  await page.getByText(text).or(page.getByAltText(text)).click({ force: true })
  stop()
  expect(calls).toEqual(expected)
})

test('a tile without a link is a button for the keyboard', async () => {
  // The tile's handler sits on its outer element, not on the button. Enter makes the button fire a
  // click that rises there, and being called once shows that it isn't handled twice.
  const onClick = vi.fn()
  await render(<CardTile title="Fish &amp; chips" tileAction={onClick} />)
  await userEvent.keyboard('{Tab}')
  await expect.element(page.getByRole('button', { name: 'Fish & chips' })).toHaveFocus()
  await userEvent.keyboard('{Enter}')
  expect(onClick).toHaveBeenCalledOnce()
})

// The scheme is spelled with capitals in one row and with a tab inside in another, which browsers
// both read as the plain one. The text stays visible in each row; without a link or a handler it
// is shown bare.
test.each([
  ['https://site.example/menu', 1],
  ['tel:+33100000000', 1],
  ['JavaScript:alert(1)', 0],
  ['java\tscript:alert(1)', 0],
  ['data:text/html,x', 0],
])('an action that leads to %j has %i link', async (externalLink, links) => {
  await render(<CardTile title="Menu" highlightedActions={[{ text: 'Open', externalLink }]} />)
  await expect.element(page.getByText('Open')).toBeVisible()
  expect(page.getByRole('link').elements()).toHaveLength(links)
})

test('cuts the title to two lines, and beside other texts the description to one', async () => {
  const long = 'The new bicycle garage opens behind building C, with room for two hundred'
  await render(<CardTile title={long} description={`${long} bicycles`} addendum="New" />)
  // The description begins with the whole title, so without `exact` the search for the title would
  // find both.
  const getHeight = (text: string) =>
    page.getByText(text, { exact: true }).element().getBoundingClientRect().height
  // Two lines of 24 pixels each; the description below has to stay under 25, which leaves room for
  // one line only.
  expect(getHeight(long)).toBe(48)
  expect(getHeight(`${long} bicycles`)).toBeLessThan(25)
})

test('says when and where, however long that is', async () => {
  const place = 'Fri, 12/18/2026, 12:30 PM - Staff restaurant by the northern gate'
  await render(
    <div style={{ width: 343 }}>
      <CardTile title="#61207" addendum={place} />
    </div>,
  )
  // `scrollWidth` exceeds `clientWidth` as soon as text runs out of its box sideways, so equal
  // values mean that nothing is cut.
  const { scrollWidth, clientWidth } = page.getByText(place).element()
  expect(scrollWidth).toBe(clientWidth)
})

test.for([
  ['on the narrowest phones', 320],
  // A phone has room for that many of them.
  ['where letters are twice as large', 188],
] as const)('cuts no time below a description %s', async ([, width]) => {
  // Registered before the size changes, so that later tests get their usual viewport back even if
  // this one fails.
  onTestFinished(() => page.viewport(375, 667))
  await page.viewport(width, 667)
  const time = 'Sat, 01/02/2027, 03:49 PM'
  const texts = { title: 'Lift', description: 'It is out of order.', addendum: time }
  await render(<CardTile {...texts} imgInfo={{ src: picture }} />)
  const { scrollWidth, clientWidth } = page.getByText(time).element()
  expect(scrollWidth).toBe(clientWidth)
})

test('a sign stands on the same line whether it can be pressed or not', async () => {
  const sign = <RefreshIcon />
  const { container } = await render(
    <>
      <CardTile title="Rivage" highlightedActions={[{ element: sign }]} />
      <CardTile title="Rivage" highlightedActions={[{ element: sign, linkPath: '/sites/1' }]} />
    </>,
  )
  // The tiles stand below one another, so only the left edges can be compared. The first sign is
  // drawn bare and the second within a link, whose spacing must not shift it.
  const [plain, link] = [...container.querySelectorAll('svg')].map(
    element => element.getBoundingClientRect().left,
  )
  expect(plain).toBe(link)
})

test.each<{ where: string; width: string; text: string; tile: CardTileProps }>([
  {
    where: 'a link beside words',
    width: '21.5rem',
    text: 'Details ansehen',
    tile: {
      addendum: <a href="/">Details ansehen</a>,
      highlightedActions: [{ element: <b>→ Restaurant</b>, action: () => {} }],
      imgInfo: { src: picture },
    },
  },
  {
    where: 'a state beside an arrow',
    width: '9rem',
    text: 'Oczekujące',
    tile: {
      type: 'large',
      description: '02.01.2027, 10:52',
      addendum: <Status icon={<RefreshIcon />} status={<b>Oczekujące</b>} />,
      highlightedActions: [{ element: <b>→</b>, action: () => {} }],
    },
  },
])('nothing lies over the texts of a narrow tile: $where', async ({ width, text, tile }) => {
  await render(
    <div style={{ width }}>
      <CardTile title="Corridor light flickers" {...tile} />
    </div>,
  )
  const words = page.getByText(text).element().getBoundingClientRect()
  const action = page.getByText('→').element().getBoundingClientRect()
  // Two boxes don't overlap if the words end before the action begins, either to the left of it or
  // above it. Either will do, as the action may move to a line of its own.
  expect(words.right <= action.left || words.bottom <= action.top).toBe(true)
})
