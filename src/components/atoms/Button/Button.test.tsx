/*
 * Checks the button in a real browser, since focus, widths and heights come from its layout and
 * the global styles. One test follows a button through a change to loading; the others measure or
 * read several variants rendered together.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { PlusSignIcon } from '@/components/atoms/Icons/PlusSignIcon'
import { ButtonSize } from './ButtonSize'
import '@/components/styles/global.css'
import { BadgePlacement, Button } from './Button'

test('does nothing while it loads, and keeps its size, its name and the focus', async () => {
  const onClick = vi.fn()
  const screen = await render(<Button onClick={onClick}>Send</Button>)
  const button = screen.getByRole('button', { name: 'Send' })
  await button.click()
  expect(onClick).toHaveBeenCalledOnce()
  // Measured before the loader appears, to compare with the width during loading.
  const { width } = button.element().getBoundingClientRect()

  // `disabled={false}` is passed along with `loading` to show that either of them is enough to
  // turn the button off.
  await screen.rerender(
    <Button onClick={onClick} loading disabled={false}>
      Send
    </Button>,
  )
  await expect.element(button).toBeDisabled()
  expect(button.element().getBoundingClientRect().width).toBe(width)
  // With the next picture, browsers take the focus from what can't have it.
  await new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)))
  // Two frames have gone by, so a browser that drops the focus would have done so by now.
  await expect.element(button).toHaveFocus()
  // Enter on a focused button makes a click. The count stays at one, because the loading button
  // has another click handler in place.
  await userEvent.keyboard('{Enter}')
  expect(onClick).toHaveBeenCalledOnce()
})

test('shows a count on its corner or on its icon', async () => {
  const screen = await render(
    <>
      <Button badge="1">Outer</Button>
      <Button badge="2" badgePlacement={BadgePlacement.INNER} affix={PlusSignIcon} />
      <Button badge="3" badgePlacement={BadgePlacement.INNER}>
        No icon
      </Button>
      <Button badge="">None</Button>
    </>,
  )
  // The third badge is missing because an inner badge is drawn within the icon's span, and that
  // button has no icon. The empty badge adds nothing either.
  expect(screen.container.textContent.match(/\d/g)).toEqual(['1', '2'])
})

test('takes the full width when its label has to stay on one line', async () => {
  const screen = await render(
    <div style={{ width: 200 }}>
      <Button isMultiline={false}>A label that is longer than the button</Button>
      <Button size={ButtonSize.SMALL}>Short</Button>
    </div>,
  )
  const [oneLine, small] = screen
    .getByRole('button')
    .elements()
    .map(button => button.getBoundingClientRect())
  // The wrapper is 200 pixels wide, so the long label doesn't stretch the button beyond it.
  expect(oneLine).toMatchObject({ width: 200, height: 48 })
  expect(small?.width).toBeLessThan(200)
  expect(small?.height).toBe(40)
})

test('centres a lone label, and spreads icon and label unless told otherwise', async () => {
  const screen = await render(
    <div style={{ width: 300 }}>
      <Button fullWidth>Lone</Button>
      <Button fullWidth suffix={PlusSignIcon}>
        Spread
      </Button>
      <Button fullWidth affix={PlusSignIcon} contentCenterAlign>
        Together
      </Button>
    </div>,
  )
  const gaps = ['Lone', 'Spread', 'Together'].map(text => {
    const label = screen.getByText(text).element()
    // The first element beside the label is its icon, if one comes before it; otherwise it is the
    // label itself.
    const { left } = (label.parentElement?.firstElementChild ?? label).getBoundingClientRect()
    // In a button 300 pixels wide, content that starts more than 60 pixels from the left counts as
    // centred, and content near the edge as spread.
    return left - screen.container.getBoundingClientRect().left > 60
  })
  expect(gaps).toEqual([true, false, true])
})
