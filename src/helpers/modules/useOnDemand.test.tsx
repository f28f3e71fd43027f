/*
 * Follows one file through a failed load and its recovery: the hook reports the failure, and the
 * browser's `online` event makes it load again without a click.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { onDemand } from './onDemand'
import { useOnDemand } from './useOnDemand'

let hasNetwork = false
/**
 * Reads the flag at each call, so the second attempt can succeed; `onDemand` forgets a failed
 * promise and calls this again.
 */
const file = onDemand(async () => {
  if (!hasNetwork) throw new TypeError('Failed to fetch')
  return { default: 'The page' }
})

const Reader = () => {
  const { value, hasFailed } = useOnDemand(file)
  return value ?? (hasFailed ? 'Failed' : 'Loading')
}

test('a file that could not be had without a network comes when that is back', async () => {
  await render(<Reader />)
  await expect.element(page.getByText('Failed')).toBeVisible()
  hasNetwork = true
  window.dispatchEvent(new Event('online'))
  await expect.element(page.getByText('The page')).toBeVisible()
})
