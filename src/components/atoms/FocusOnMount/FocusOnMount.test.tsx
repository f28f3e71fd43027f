/*
 * Checks that the block takes the focus on mount and not again on a later render.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { FocusOnMount } from './FocusOnMount'

test('takes the focus once, when it appears', async () => {
  const screen = await render(<FocusOnMount>Your cart is empty</FocusOnMount>)
  const block = screen.getByText('Your cart is empty')
  await expect.element(block).toHaveFocus()
  const element = block.element() as HTMLElement
  element.blur()
  // The component stays mounted here, so its effect doesn't run a second time.
  await screen.rerender(<FocusOnMount>Your cart is still empty</FocusOnMount>)
  expect(document.activeElement).toBe(document.body)
})
