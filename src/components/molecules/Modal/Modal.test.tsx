/*
 * Drives the dialog with real clicks, keys and drags, and checks when it goes and when it has to
 * stay. The tests share a small host that holds the open state, because the dialog leaves it to
 * its caller to clear isOpen.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { leaveTopDialog } from '@/components/hooks/leaveTopDialog'
import { useToggle } from '@/components/hooks/useToggle'
import '@/components/styles/global.css'
import { Modal, type ModalProps } from './Modal'

/**
 * Starts open. Takes onDismiss out of the settings so that a dismissal both closes the dialog and
 * reaches the test's spy.
 */
const Sheet = ({ onDismiss, children = 'Noon to two', ...settings }: Partial<ModalProps>) => {
  const { state, toggleOff } = useToggle(true)
  const dismiss = () => {
    toggleOff()
    onDismiss?.()
  }
  return (
    <Modal title="Lunch" {...settings} isOpen={state} onDismiss={dismiss}>
      {children}
    </Modal>
  )
}

const tapBeside = () => userEvent.click(document.body, { position: { x: 9, y: 9 } })
const pressEscape = () => userEvent.keyboard('{Escape}')
const tapClose = () => page.getByRole('button', { name: 'Close' }).click()

test.each([
  ['a tap beside it', tapBeside],
  ['Escape', pressEscape],
  ['its close button', tapClose],
  ["the phone's back button", leaveTopDialog],
])('%s dismisses it, and its content goes', async (_, leave) => {
  const onDismiss = vi.fn()
  await render(<Sheet onDismiss={onDismiss} />)
  await expect.element(page.getByRole('dialog', { name: 'Lunch' })).toBeVisible()
  await leave()
  // The content is removed after the closing animations have settled, hence a check that retries.
  await expect.element(page.getByText('Noon to two')).not.toBeInTheDocument()
  // Not a check for exactly one call: the close button calls onDismiss, and the close event that
  // follows calls it again.
  expect(onDismiss).toHaveBeenCalled()
})

test('one that needs an answer has no close button and stays', async () => {
  await render(<Sheet backdropDismiss={false} footer={<button type="button">Choose</button>} />)
  await tapBeside()
  await pressEscape()
  leaveTopDialog()
  // One that closes can still be seen for a moment.
  await expect.element(page.getByRole('dialog')).toHaveAttribute('open')
  // The locator accepts a single match, so this also proves that there is no close button beside
  // "Choose".
  await expect.element(page.getByRole('button')).toHaveAccessibleName('Choose')
})

const Days = () => {
  const { state, toggleOn, toggleOff } = useToggle()
  return (
    <>
      <button type="button" onClick={toggleOn}>
        Another day
      </button>
      <Modal title="Calendar" isOpen={state} onDismiss={toggleOff}>
        Monday
      </Modal>
    </>
  )
}

// React passes the close event of the inner dialog on to the outer one, which has to ignore it
// because target and currentTarget differ.
test('neither a drag out of it nor the end of a dialog within it dismisses it', async () => {
  await render(
    <Sheet>
      <p>Soup of the day</p>
      <Days />
    </Sheet>,
  )
  const text = page.getByText('Soup of the day')
  await userEvent.dragAndDrop(text, document.body, { targetPosition: { x: 9, y: 9 } })
  await page.getByRole('button', { name: 'Another day' }).click()
  await tapBeside()
  // Wait for the inner content to go first: by then its close event has been handled, and the next
  // line can tell whether the outer dialog survived it.
  await expect.element(page.getByText('Monday')).not.toBeInTheDocument()
  await expect.element(text).toBeVisible()
})
