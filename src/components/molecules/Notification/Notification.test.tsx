/*
 * Checks which sign and role a notification gets, how the sign lines up with the title, and that a
 * dismissal lasts. The looks are told apart by role: an error is an alert, the one without a look
 * a status.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Notification, NotificationLook } from './Notification'

test('an error shows the warning sign whatever it is given, the others what they are given', async () => {
  await render(<Notification look={NotificationLook.ERROR} icon="own icon" title="Failed" />)
  // The anchors make the match cover the whole text, so "own icon" would fail it.
  await expect.element(page.getByRole('alert')).toHaveTextContent(/^Failed$/)
  expect(page.getByRole('alert').element().querySelector('svg')).toBeInTheDocument()

  await render(<Notification look={null} icon="own icon " title="Welcome" />)
  await expect.element(page.getByRole('status')).toHaveTextContent('own icon Welcome')
})

test('the sign stands in line with the words, also beside a button that is higher than they are', async () => {
  await render(
    <Notification look={NotificationLook.ERROR} title="Failed" actions={[{ children: 'Retry' }]} />,
  )
  // The vertical centre in pixels; for a box with top 10 and height 20 it is 20.
  const getMiddle = (element: Element | null) => {
    const { top = 0, height = 0 } = element?.getBoundingClientRect() ?? {}
    return top + height / 2
  }
  const sign = page.getByRole('alert').element().querySelector('svg')
  const offset = getMiddle(sign) - getMiddle(page.getByText('Failed').element())
  expect(Math.abs(offset)).toBeLessThan(2)
})

test('stays away once it has been dismissed', async () => {
  const onDismiss = vi.fn()
  const { container, rerender } = await render(
    <Notification title="Welcome" dismissable onDismiss={onDismiss} />,
  )
  await page.getByRole('button', { name: 'Close' }).click()
  expect(onDismiss).toHaveBeenCalledOnce()
  // Updates the same instance, so the dismissal has to outlast new props, even another title.
  await rerender(<Notification title="Another text" dismissable />)
  expect(container).toBeEmptyDOMElement()
})
