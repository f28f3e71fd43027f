/*
 * Takes a stay through its check-out: cancelled, failed, and carried out with a lost answer. Each
 * attempt goes through `answer`, which opens the question, checks which reservation it names and
 * taps one of its buttons. The scripts are set before the tap on Ok, as it is that tap that sends
 * the call.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const checkOut = 'POST /v3/stays/:id/checkout'

test('Who checks out is asked first, told of a failure, and checked out though the answer was lost', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/accomodation')
  await page.getByRole('link', { name: 'Résidence des Aulnes' }).click()
  const answer = async (name: string) => {
    await page.getByRole('button', { name: 'Check Out' }).click()
    const question = page.getByRole('alertdialog', { name: 'Check Out' })
    await expect(question).toContainText('Résidence des Aulnes reservation number RA-20518 now?')
    await question.getByRole('button', { name }).click()
  }
  await answer('Cancel')
  // Cancelling must not send anything.
  expect(await gateway.getCalls(checkOut)).toHaveLength(0)

  await gateway.script({ call: checkOut, status: 500 })
  await answer('Ok')
  await expect(page.getByRole('alert')).toContainText('don’t know yet whether it worked')
  // After a 500 the app shows the state that the back end really has, next to the message.
  await expect(page.getByText('CheckedIn')).toBeVisible()

  await gateway.script({ call: checkOut, lost: true })
  await answer('Ok')
  await expect(page.getByText('CheckedOut')).toBeVisible()
  // Once checked out, the same button only informs: there is nothing left to cancel.
  await page.getByRole('button', { name: 'Check Out' }).click()
  await expect(page.getByText('RA-20518 has checked out.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeHidden()
})
