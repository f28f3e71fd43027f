/*
 * Takes `Loadable` through its three outcomes in one mounted tree: the wait, the failure and the
 * content.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Loadable } from './Loadable'

const show = (data: string | undefined, hasFailed: boolean, onRetry = vi.fn()) => (
  <Loadable data={data} hasFailed={hasFailed} onRetry={onRetry}>
    {text => <p>{text}</p>}
  </Loadable>
)

test('shows the wait, the failure with a way out of it, and the thing as soon as it is there', async () => {
  const onRetry = vi.fn()
  const { rerender } = await render(show(undefined, false))
  await expect.element(page.getByRole('status')).toHaveTextContent('Loading...')

  // The alert's button must call `onRetry` itself, once per click.
  await rerender(show(undefined, true, onRetry))
  await page.getByRole('button', { name: 'Retry' }).click()
  expect(onRetry).toHaveBeenCalledOnce()

  // `hasFailed` is still true here: data that is there goes before the failure, and no alert may
  // be left.
  await rerender(show('Kept from the last visit', true))
  await expect.element(page.getByText('Kept')).toBeVisible()
  expect(page.getByRole('alert').query()).toBeNull()
})
