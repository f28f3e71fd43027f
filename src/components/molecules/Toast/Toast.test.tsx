/*
 * Checks in a real browser that toasts stay visible and reachable while a modal opens and closes,
 * and that their icons take the text colour. The real styles are loaded, because both tests rest
 * on computed layout and colours.
 */
import '@/components/styles/global.css'
import { ToastContainer } from 'react-toastify'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { Modal } from '../Modal/Modal'
import { showToast } from './showToast'
import { ToastLayer } from './ToastLayer'

const Page = ({ isOpen }: { isOpen: boolean }) => (
  <>
    <ToastLayer>
      <ToastContainer />
    </ToastLayer>
    <Modal isOpen={isOpen} title="Share" />
  </>
)

test('a toast can be seen and heard whatever dialog opens and closes below it', async () => {
  const { rerender, unmount } = await render(<Page isOpen />)
  // Without auto-close the toast outlives the checks that follow.
  await showToast('info', 'Link is copied', InformationFilledIcon, { autoClose: false })
  const toast = page.getByText('Link is copied')
  // Expects the toast to be the topmost thing at its own centre and to sit inside `place`.
  const expectOnTop = async (place: Element) => {
    await expect
      .poll(() => {
        // Read anew at each poll, since the toast may still be moving. A box at x 100 with a width
        // of 200 is probed at 200.
        const { x, y, width, height } = toast.element().getBoundingClientRect()
        return document.elementFromPoint(x + width / 2, y + height / 2)?.textContent
      })
      .toBe('Link is copied')
    // All else is inert.
    expect(place).toContainElement(page.getByRole('alert').element())
  }
  // While a dialog is open the toast has to be inside it, and back in the body once it closes.
  // Opening again checks that the move can be repeated.
  await expectOnTop(page.getByRole('dialog').element())
  await rerender(<Page isOpen={false} />)
  await expectOnTop(document.body)
  await rerender(<Page isOpen />)
  await expectOnTop(page.getByRole('dialog').element())
  await unmount()
})

test('the sign of a toast has the colour of its words, whatever it is drawn in', async () => {
  const { unmount } = await render(<Page isOpen={false} />)
  await showToast('success', 'Ordered', CheckCircleFilledIcon, { autoClose: false })
  await expect.element(page.getByText('Ordered')).toBeVisible()
  const toast = page.getByRole('alert').element()
  // Picks the first part of the icon that is really filled, skipping outlines marked `none`.
  const sign = toast.querySelector('[fill]:not([fill="none"])') as Element
  expect(getComputedStyle(sign).fill).toBe(getComputedStyle(toast).color)
  await unmount()
})
