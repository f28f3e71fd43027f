/*
 * Covers the three ways a broken image can end: the fallback, a hidden box, or the caller's own
 * handler.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { ImageWithFallback } from './ImageWithFallback'

const broken = 'data:image/png;base64,broken'

test('a broken image gives way to the fallback, and without one to nothing', async () => {
  const { container, rerender } = await render(
    <ImageWithFallback imgInfo={{ src: broken }} imgElement="Fallback" />,
  )
  await expect.element(container).toHaveTextContent('Fallback')
  // The key mounts a new component. The old one would keep its broken state and return the missing
  // fallback without ever hiding the box.
  await rerender(<ImageWithFallback key="other" imgInfo={{ src: broken }} />)
  await expect.element(container).not.toBeVisible()
})

test('whoever asks for it deals with the broken image', async () => {
  const onError = vi.fn()
  const { container } = await render(
    <ImageWithFallback imgInfo={{ src: broken, onError }} imgElement="Fallback" />,
  )
  await expect.poll(() => onError.mock.calls.length).toBe(1)
  expect(container.querySelector('img')).toBeInTheDocument()
})
