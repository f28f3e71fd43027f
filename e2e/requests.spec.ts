/*
 * Covers service requests from reading to rating: conversations, comments with files, and
 * feedback. Most of the tests break the connection at an awkward moment, by a lost answer, a
 * delay, an ended session or no network, and check that the user's words are kept and nothing is
 * sent twice. The gateway is scripted just before the step it should affect, and its record of
 * calls shows what really arrived.
 */
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

// The page is reloaded without a network below, which can only work when a service worker may
// answer for it.
test.use({ serviceWorkers: 'allow' })

/**
 * The bytes are just the name, so each file differs from the others but is no real picture.
 */
const file = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from(name) })

test('A new window shows the request of its own address', async ({ page, context, gateway }) => {
  await signIn(page, await gateway.addUser(), '/service_request/request-3/details')
  await expect(page.getByText('It is the power supply.')).toBeVisible()
  const other = await context.newPage()
  await other.goto('/service_request/request-1/details')
  await expect(other.getByRole('heading', { name: 'Corridor light flickers' })).toBeVisible()
  await expect(other.getByRole('img', { name: 'corridor-light.jpg' })).toBeVisible()
  // The new window shares its storage with the first, and must not show the request that was
  // opened there.
  await expect(other.getByText('It is the power supply.')).toBeHidden()
})

test('A comment with files joins the conversation, which is there without a network, too', async ({
  page,
  context,
  gateway,
}) => {
  // It comes while the conversation is there already.
  await gateway.script({ call: 'GET /v2/servicerequest/list', delay: 500 })
  await signIn(page, await gateway.addUser(), '/service_request/request-3/comment')
  await page.locator('#commentBody').fill('The room is free\nfrom two to three.')
  for (const name of ['free.png', 'busy.png']) {
    // Setting files replaces what the input held, so the two are chosen one after the other. Both
    // must end up in the message, as the count of images checks.
    await page.locator('input[type=file]').setInputFiles(file(name))
    await expect(page.getByRole('img', { name })).toBeVisible()
  }
  await page.getByRole('button', { name: 'Submit' }).click()
  const message = page.getByRole('listitem').filter({ hasText: 'The room is free' })
  await expect(message.getByRole('img')).toHaveCount(2)

  // The device keeps the list, after which the conversation is read once more.
  await expect.poll(() => gateway.getCalls('GET /v2/servicerequest')).toHaveLength(3)
  // The network may go only once the list is stored, or the reload would find an older
  // conversation or none.
  await untilKept(page)
  await context.setOffline(true)
  await page.reload()
  await expect(message).toBeVisible()
})

test('A comment outlives a sign-in that ends, and one whose answer gets lost goes out once', async ({
  page,
  gateway,
}) => {
  const update = 'POST /v2/servicerequest/update'
  const submit = () => page.getByRole('button', { name: 'Submit' }).click()
  const user = await gateway.addUser()
  await signIn(page, user, '/service_request/request-3/comment')
  await page.locator('#commentBody').fill('The room is free now.')
  // Both answers are needed to end the session: the 401 refuses the comment, and the 400 refuses
  // the token that would have allowed another try.
  await gateway.script({ call: update, status: 401 })
  await gateway.script({ call: 'POST /v2/oauth/token', status: 400 })
  await submit()
  await expect(page.getByText('Your session has ended')).toBeVisible()
  await submitLogin(page, user)
  await expect(page.locator('#commentBody')).toHaveValue('The room is free now.')
  // A comment refused with 401 surely did not arrive, so the user gets no such doubt.
  await expect(page.getByText('may have arrived')).toBeHidden()

  await gateway.script({ call: update, lost: true })
  // With the answer lost and the next read failing, the app cannot find out whether the comment
  // was taken, and has to say so.
  await gateway.script({ call: 'GET /v2/servicerequest', status: 503 })
  await submit()
  await expect(page.getByText('may have arrived')).toBeVisible()
  // This press sends nothing again. The app finds the comment in the conversation and moves on to
  // the details.
  await submit()
  await expect(page).toHaveURL('/service_request/request-3/details')
  await expect(page.getByText('The room is free now.')).toHaveCount(1)
  // Just two updates reached the gateway: the one refused with 401, and the one whose answer was
  // lost, for which no status was scripted. A third entry would be a duplicate.
  expect((await gateway.getCalls(update)).map(({ status }) => status)).toEqual([401, undefined])
})

test('Who loads the page anew while a rating is being sent learns what has become of it', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/service_request/request-6/feedback')
  const stars = page.getByRole('radio', { name: '5' })
  await stars.click()
  // The delay is far longer than the test needs, so each of the two ratings is still unanswered
  // when the page is reloaded.
  await gateway.script({ call: 'POST /v2/feedback', delay: 30_000, times: 2 })
  const sendAndReload = async (count: number) => {
    await page.getByRole('button', { name: 'Submit' }).click()
    // The reload must wait until the gateway has the call, or it could cut off the rating before
    // it was sent.
    await expect.poll(() => gateway.getCalls('POST /v2/feedback')).toHaveLength(count)
    await page.reload()
  }
  await sendAndReload(1)
  await expect(page.getByText('what you sent may have arrived')).toBeVisible()
  // The first reload finds the request without feedback, so the outcome stays open and the stars
  // are kept for another try.
  await expect(stars).toBeChecked()

  const { requests = [] } = await gateway.getUser(user)
  // The list now says that feedback was given, which settles the question after the second reload.
  const serviceRequests = requests.map(request => ({ ...request, isFeedbackSubmitted: true }))
  await gateway.script({ call: 'GET /v2/servicerequest/list', body: { serviceRequests } })
  await sendAndReload(2)
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  await expect(page.getByText('what you sent may have arrived')).toBeHidden()
})

test('A rating whose answer gets lost is not asked for again', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(), '/service_request/request-6/feedback')
  await page.getByRole('radio', { name: '5' }).click()
  await gateway.script({ call: 'POST /v2/feedback', lost: true })
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('may have arrived')).toBeVisible()
  await page.goBack()
  // Going back and returning to the thanks instead of the form keeps the user from rating twice.
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
})

test('Three stars ask three more questions, five stars none', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(), '/service_request/request-6/details')
  await page.getByRole('button', { name: 'Feedback' }).click()
  const questions = page.getByRole('group')
  for (const [stars, count] of [
    ['3', 4],
    ['5', 1],
  ] as const) {
    await questions.first().getByRole('radio', { name: stars }).click()
    await expect(questions).toHaveCount(count)
  }
  await page.getByRole('button', { name: 'Submit' }).click()
  await page.getByRole('button', { name: 'Back to this service request' }).click()
  await expect(page.getByRole('button', { name: 'Feedback sent' })).toBeDisabled()
})
