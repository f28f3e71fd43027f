/*
 * Checks a disabled plus in two stages: the click reaches `disableFunc` instead of `increment`,
 * then an alert passed in by the parent opens and reports its dismissal.
 */
import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { QtySetter } from './QtySetter'

test('a disabled plus says why instead of counting', async () => {
  const [increment, disableFunc, dismiss] = [vi.fn(), vi.fn(), vi.fn()]
  const control = { qty: 0, increment, decrement: vi.fn(), disabled: true, disableFunc }
  const page = await render(<QtySetter name="Coffee" {...control} />)
  // At a quantity of 0 there is no minus, so the plus is the only button to find.
  await expect.element(page.getByRole('button')).toHaveAccessibleName('add one')

  await page.getByRole('button').click()
  expect(disableFunc).toHaveBeenCalledOnce()
  expect(increment).not.toHaveBeenCalled()

  const userAlert = {
    header: 'Other menu',
    body: 'Clear the cart first.',
    buttons: ['Ok'],
    dismiss,
  }
  await page.rerender(<QtySetter name="Coffee" {...control} userAlert={userAlert} />)
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click()
  // The wait allows for a dismissal reported after the click.
  await vi.waitFor(() => expect(dismiss).toHaveBeenCalledOnce())
})
