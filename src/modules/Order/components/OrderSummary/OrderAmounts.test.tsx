/*
 * Renders OrderAmounts without amounts and then with them, and checks that the same list goes from
 * busy to filled.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { OrderAmounts } from './OrderAmounts'

test('tells each amount once, as soon as it is known', async () => {
  const page = await render(<OrderAmounts currency="EUR" />)
  await expect.element(page.getByText('Subtotal')).toBeVisible()
  const told = page.container.querySelector('[aria-live]')
  expect(told?.ariaBusy).toBe('true')
  await page.rerender(<OrderAmounts currency="EUR" amounts={{ subTotal: 8, tax: 1, total: 9 }} />)
  expect(told?.ariaBusy).toBe('false')
  // Delivery is part of the text though nobody sees it: without a deliveryOptionType its row is
  // sr-only, which textContent ignores.
  expect(page.container.textContent).toBe('Subtotal€8.00Tax€1.00Delivery€0.00Total€9.00')
})
