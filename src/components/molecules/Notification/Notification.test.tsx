import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Notification, NotificationLook } from './Notification'

test('an error shows the warning sign whatever it is given, the others what they are given', async () => {
  await render(<Notification look={NotificationLook.ERROR} icon="own icon" title="Failed" />)
  await expect.element(page.getByRole('alert')).toHaveTextContent(/^Failed$/)
  expect(page.getByRole('alert').element().querySelector('svg')).toBeInTheDocument()

  await render(<Notification look={null} icon="own icon " title="Welcome" />)
  await expect.element(page.getByRole('status')).toHaveTextContent('own icon Welcome')
})

test('stays away once it has been dismissed', async () => {
  const onDismiss = vi.fn()
  const { container, rerender } = await render(
    <Notification title="Welcome" dismissable onDismiss={onDismiss} />,
  )
  await page.getByRole('button', { name: 'Close' }).click()
  expect(onDismiss).toHaveBeenCalledOnce()
  await rerender(<Notification title="Another text" dismissable />)
  expect(container).toBeEmptyDOMElement()
})
