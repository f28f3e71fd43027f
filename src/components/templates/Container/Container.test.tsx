/*
 * Renders containers at widths on both sides of the 1024 px limit and reads where the actions bar
 * and the extra section end up. It also checks that typed text survives a change of layout, and
 * that wrong children are refused with a message.
 */
import type { ReactNode } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Button } from '@/components/atoms/Button/Button'
import { StateBoundary } from '@/components/gallery/StateBoundary'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from './Column'
import { Container } from './Container'
import { ContainerWithSideBottomSection } from './ContainerWithSideBottomSection'

// Back to the width of a phone, so that the next test starts with the columns one above the other.
afterEach(() => page.viewport(375, 667))

// The limit of `64em` is 1024 px at a root font size of 16 px. One pixel less leaves the bar below
// both columns; from 1024 on it ends the side column, or the main one with `inMainColumn`.
test.each([
  [1023, false, 'main|side|', 'order'],
  [1024, false, 'main|side|order', ''],
  [1024, true, 'main|orderside|', ''],
])(
  '%i px wide, the actions stand where there is room',
  async (width, inMainColumn, columns, below) => {
    await page.viewport(width, 667)
    const { container } = await render(
      <Container>
        <Column.Main>main|</Column.Main>
        <Column.Side>side|</Column.Side>
        {null}
        <ActionsBar inMainColumn={inMainColumn}>
          <Button>order</Button>
        </ActionsBar>
      </Container>,
    )
    const texts = [...(container.querySelector('section')?.children ?? [])].map(
      part => part.textContent,
    )
    // The columns are the first two children of the section, and a third exists only while the bar
    // stands below them. The `null` among the children is dropped and takes no place.
    expect(texts.slice(0, 2).join('')).toBe(columns)
    expect(texts[2] ?? '').toBe(below)
  },
)

test('what somebody has typed is still there when the window changes, or the actions go', async () => {
  // `addToColumns` gives every column its own children and one more place, filled or empty. The
  // input therefore keeps its position in the tree, and React keeps its element with the typed
  // text.
  const getPage = (actions?: ReactNode) => (
    <Container>
      <Column.Main>
        <input defaultValue="soup" />
      </Column.Main>
      <Column.Side />
      {actions}
    </Container>
  )
  const { rerender } = await render(
    getPage(
      <ActionsBar inMainColumn>
        <Button>order</Button>
      </ActionsBar>,
    ),
  )
  const field = page.getByRole('textbox')
  await field.fill('salad')
  await page.viewport(1024, 667)
  await expect.element(page.getByRole('button')).toBeVisible()
  await expect.element(field).toHaveValue('salad')
  await rerender(getPage())
  await expect.element(field).toHaveValue('salad')
})

test('a section for the side column ends the main one on narrow screens', async () => {
  const { container } = await render(
    <ContainerWithSideBottomSection sideBottomSection="more|">
      <Column.Main>main|</Column.Main>
      <Column.Side>side|</Column.Side>
    </ContainerWithSideBottomSection>,
  )
  expect(container.textContent).toBe('main|more|side|')
  await page.viewport(1024, 667)
  // The section moves with a later render, once the media query has changed, so the text is
  // polled.
  await expect.poll(() => container.textContent).toBe('main|side|more|')
})

// A `div` has no display name, which the message spells as `undefined`. `null` is dropped before
// the count, so one column is left instead of two.
test.each([
  [<div key="div" />, 'undefined is not allowed as Container children'],
  [<Column key="column" />, 'Column is not allowed as Container children'],
  [null, 'Container has to have 2 columns'],
])('refuses a page that is put together wrongly', async (part, message) => {
  // React logs errors that a boundary catches; this keeps the expected ones out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { container } = await render(
    <StateBoundary>
      <Container>
        <Column.Main />
        {part}
      </Container>
    </StateBoundary>,
  )
  expect(container).toHaveTextContent(message)
})
