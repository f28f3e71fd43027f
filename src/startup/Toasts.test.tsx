/*
 * Follows one message through a logout and a second one after it, to show that messages end with
 * their user while the layer goes on working.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { InformationIcon } from '@/components/atoms/Icons/InformationIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { logout } from '@/modules/Core/actions/logout'
import { signInForTest } from '@/modules/Core/helpers/signInForTest'
import { Toasts } from './Toasts'

test('a message goes with the user for whom it was', async () => {
  fakeBackEnd({})
  await signInForTest()
  await renderWithStore(
    <>
      <h1>Home</h1>
      <Toasts />
    </>,
  )
  await showToast('error', 'Your order failed', InformationIcon)
  await expect.element(page.getByText('Your order failed')).toBeVisible()
  await store.dispatch(logout())
  // The message leaves because the container is keyed by the session's id. `query()` gives null
  // for what is gone, and the poll allows for the time until then.
  await expect.poll(() => page.getByText('Your order failed').query()).toBeNull()
  // The container made anew after the logout has to take messages too.
  await showToast('error', 'Wrong password', InformationIcon)
  await expect.element(page.getByText('Wrong password')).toBeVisible()
})
