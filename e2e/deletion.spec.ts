/*
 * Follows the deletion of an account through its possible answers: put off, done at once, refused,
 * or unknown. A scripted status decides the answer to one request; without a script, the gateway
 * deletes the user and the app ends up at the login. Both tests submit the form several times, so
 * the order of scripts and submits matters.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const call = 'DELETE /v2/user/deleteuser'

test('Only the word that is asked for deletes an account: later, or at once with a logout', async ({
  page,
  gateway,
}) => {
  const word = page.getByPlaceholder('Write "DELETE"')
  const submit = page.getByRole('button', { name: 'Delete my account' })
  const user = await gateway.addUser()
  await signIn(page, user, '/account/delete')
  await word.fill('Delete')
  await submit.click()
  await expect(page.getByText('Words are not matching')).toBeVisible()
  // The word in the wrong case must be stopped in the form, before any request.
  expect(await gateway.getCalls(call)).toHaveLength(0)

  // 202 means accepted but not yet done, so the user stays signed in and can submit again below.
  await gateway.script({ call, status: 202 })
  await word.fill('DELETE')
  await submit.click()
  const requested = page.getByText('The deletion of your account was requested')
  await expect(requested).toBeVisible()
  await page.reload()
  await expect(requested).toBeVisible()
  await page.getByRole('button', { name: 'Go to home' }).click()
  await expect(page).toHaveURL('/home')
  // Once left, the confirmation can't be opened again by its address, though a reload kept it.
  await page.goto('/account/deletion/success')
  await expect(page).toHaveURL('/home')

  await page.goto('/account/delete')
  await word.fill('DELETE')
  await submit.click()
  await expect(page.getByLabel('Email')).toHaveValue('')
  await page.goto('/account')
  await expect(page).toHaveURL('/access/login')
})

test('A deletion without an answer is not called unsent: the account may be gone', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/account/delete')
  const submit = async () => {
    await page.getByPlaceholder('Write "DELETE"').fill('DELETE')
    await page.getByRole('button', { name: 'Delete my account' }).click()
  }
  await gateway.script({ call, status: 422 })
  await submit()
  await expect(page.getByText('was not submitted')).toBeVisible()
  await page.goBack()
  // Unlike the 422 before, a 504 leaves open whether the deletion was carried out.
  await gateway.script({ call, status: 504, late: 1500 })
  await submit()
  await expect(page.getByText('we don’t know yet whether it worked')).toBeVisible()

  // Asking for a deleted user fails, and the catch turns that into a value to wait for. Submitting
  // before this point could still meet an existing account.
  await expect.poll(() => gateway.getUser(user).catch(() => 'gone')).toBe('gone')
  await page.goBack()
  await submit()
  await expect(page.getByText('Your account has probably been deleted')).toBeVisible()
  // The address is filled in here, while after a certain deletion the field is empty.
  await expect(page.getByLabel('Email')).toHaveValue(user.context.email)
})
