/*
 * Drives the stepper by mouse and keyboard to check its limits, the order of its reports, where
 * the focus goes, and the two props that hold back a change. A shared `show` renders it and finds
 * its buttons.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { QuantitySetter, type QuantitySetterProps } from './QuantitySetter'

/**
 * Finds the buttons by their full accessible names, which join the item and the action.
 */
const show = async (props: Partial<QuantitySetterProps>) => {
  const names = { itemName: 'Soup', increaseLabel: 'add one', decreaseLabel: 'remove one' }
  const page = await render(<QuantitySetter {...names} {...props} />)
  return {
    page,
    plus: page.getByRole('button', { name: 'Soup - add one' }),
    minus: page.getByRole('button', { name: 'Soup - remove one' }),
  }
}

test('counts within its limits and reports each change', async () => {
  const calls = vi.fn()
  const { page, plus, minus } = await show({
    value: '1',
    min: 0,
    max: 2,
    // Drops the event, so that the recorded calls can be compared as plain values.
    onChange: (_, change) => calls(change),
    increment: () => calls('increment'),
    decrement: () => calls('decrement'),
  })
  // Three presses meet each limit: from 1 the plus reaches 2 and two presses do nothing; from 2
  // the minus reaches 0 and the third does nothing.
  for (const [end, count] of [
    [plus, '2'],
    [minus, '0'],
  ] as const) {
    end.element().focus()
    await userEvent.keyboard('{Enter}{Enter}{Enter}')
    await expect.element(page.getByText(count)).toBeVisible()
    await expect.element(end).toBeDisabled()
    // A button that reaches its limit must keep the focus, or keyboard users would lose their
    // place.
    await expect.element(end).toHaveFocus()
  }
  // For each step `onChange` comes before the plain callback, and the ignored presses leave no
  // entry.
  expect(calls.mock.calls.flat()).toEqual([
    { quantity: 2 },
    'increment',
    { quantity: 1 },
    'decrement',
    { quantity: 0 },
    'decrement',
  ])
})

test('can leave only the plus at the minimum, which then has the focus', async () => {
  const { plus, minus } = await show({ value: 1, min: 0, showDecrementAtMinQuantity: true })
  await minus.click()
  await expect.element(minus).not.toBeInTheDocument()
  await expect.element(plus).toHaveFocus()
  await userEvent.keyboard('{Enter}')
  await expect.element(minus).toBeVisible()
})

test('can leave the count, or the whole change, to the page', async () => {
  const increment = vi.fn()
  const counting = await show({ value: 3, showOnlyParentValue: true, increment })
  await counting.plus.click()
  await expect.element(counting.page.getByText('3')).toBeVisible()
  expect(increment).toHaveBeenCalledOnce()
  // Removed first, so that the next render's buttons are the only ones with these names.
  await counting.page.unmount()

  const locked = await show({ value: 3, preventCallback: true, increment })
  await locked.plus.click()
  await expect.element(locked.page.getByText('3')).toBeVisible()
  // Still the one call from the first half, as both halves share the spy.
  expect(increment).toHaveBeenCalledOnce()
})
