/*
 * Sends feedback through its two forms: one builds a sentence from buttons, the other asks for a
 * subject and a comment. The APP_NAME setting chooses the sentence, and has to be set before
 * signIn loads the app. The tests then change answers, break the network or fail the request, and
 * look at what the form has kept. What finally reached the gateway is read from its list of calls.
 */
import type { Page } from '@playwright/test'
import { BrandName } from '@/helpers/brand/BrandName'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const post = 'POST /v2/feedback'
/**
 * Without exact, a name would also match buttons that contain it among other words.
 */
const button = (page: Page, name: string) =>
  page.getByRole('main').getByRole('button', { name, exact: true })
const thanks = (page: Page) => page.getByRole('heading', { name: 'Thank you' })

const complain = async (page: Page) => {
  // Found by a part of its name, unlike the buttons below: in this form, the sentence shows the
  // type as "Complaint 😕".
  await page.getByRole('button', { name: 'Complaint' }).click()
  await button(page, 'Catering').click()
  await page.getByLabel('Subject').fill('Soup')
  await page.getByLabel('Comment').fill('Cold\nagain.')
}

test.use({ timezoneId: 'Europe/Paris' })

test('A sentence asks anew for what no longer fits, and only what it says is sent', async ({
  page,
  gateway,
}) => {
  // With a fixed time, the calendar opens in March 2027 and the date in the sentence can be
  // spelled out. It is set before the page loads, so the app starts with it.
  await page.clock.setFixedTime(new Date('2027-03-15T10:00:00+01:00'))
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  await signIn(page, await gateway.addUser(), '/feedback')
  // The order matters, as each answer brings up the next question.
  for (const name of ['Complaint', 'Catering', 'Lunch', 'Waiting time', 'Rivage Campus']) {
    await button(page, name).click()
  }
  await button(page, 'Date * Calendar').click()
  await page.getByRole('button', { name: 'March 9, 2027' }).click()
  // The text is spread over several elements. The search finds the beginning, and its parent holds
  // the whole sentence.
  const sentence = page.getByText('I would like to provide a').locator('..')
  await expect(sentence).toHaveText(
    'I would like to provide a Complaint in regards to Catering & Lunch & Waiting time at Rivage Campus on the 03/09/2027',
  )

  await button(page, 'Catering').click()
  // Lunch and waiting time belong to catering, so the new service drops them. Site and date are
  // hidden until a fitting subject is chosen, and until then nothing can be submitted.
  await button(page, 'Something else').click()
  await expect(sentence).toHaveText(/Complaint in regards to Something else &\s*$/)
  await expect(button(page, 'Submit')).toBeHidden()
  await button(page, 'Punctuality').click()
  // Site and date come back with their old values, without being asked for again.
  await expect(sentence).toHaveText(/else & Punctuality at Rivage Campus on the 03\/09\/2027$/)
  await page.getByLabel('Description').fill('Always late.')
  await button(page, 'Submit').click()
  await expect(thanks(page)).toBeVisible()
  const [call] = await gateway.getCalls(post)
  // toEqual also fails on additional fields, so a leftover of the catering answers would show. The
  // time of day is left open, the day is not.
  expect(call?.body).toEqual({
    feedbackTypeId: 'complaint',
    serviceTypeId: 'something-else',
    subjectTypeId: 'transport-shuttle-2',
    siteId: 'rivage-campus',
    description: 'Always late.',
    feedbackType: { id: '224960002', name: 'Feedback type' },
    feedbackDate: expect.stringMatching(/^2027-03-09T/),
  })
})

test('What a sentence could not ask without a network, it asks when that is back', async ({
  page,
  context,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  await signIn(page, await gateway.addUser(), '/feedback')
  await button(page, 'Complaint').click()
  await expect(button(page, 'Catering')).toBeVisible()
  // The first question was answered online, so it is the list of subjects that can't be loaded.
  await context.setOffline(true)
  await button(page, 'Catering').click()
  await expect(page.getByText('No internet connection')).toBeVisible()
  await context.setOffline(false)
  // Nothing is clicked after the network returns: the question has to appear by itself.
  await expect(button(page, 'Lunch')).toBeVisible()
})

test('A complaint that does not get through stays as it was, and arrives with the next try', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/feedback')
  await complain(page)
  await gateway.script({ call: post, status: 500 })
  await button(page, 'Submit').click()
  await expect(page.getByRole('heading', { name: 'Sorry' })).toBeVisible()
  // "Retry" leads back to the form and doesn't send. That takes another "Submit", which makes the
  // second call the one to look at.
  await button(page, 'Retry').click()
  await expect(page.getByText('I want to provide a').locator('..')).toHaveText(
    /Complaint 😕 in regards to Catering$/,
  )
  await expect(page.getByLabel('Subject')).toHaveValue('Soup')
  await expect(page.getByLabel('Comment')).toHaveValue('Cold\nagain.')

  await button(page, 'Submit').click()
  await expect(thanks(page)).toBeVisible()
  const [, call] = await gateway.getCalls(post)
  expect(call).toMatchObject({
    status: 202,
    body: {
      siteId: 'rivage-campus',
      title: 'Catering - Soup',
      comment: 'Cold\nagain.',
      feedbackType: { id: '224960001', name: 'Complaint type' },
    },
  })
  await button(page, 'New feedback').click()
  await expect(page.getByRole('button', { name: 'Complaint' })).toBeVisible()
  await expect(page.getByLabel('Subject')).toBeHidden()
})

test('Feedback that was on its way when its page was left and the window loaded anew may have arrived', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/feedback')
  await complain(page)
  // Leaves enough time to go to another page and reload before the answer comes.
  await gateway.script({ call: post, delay: 5000 })
  await button(page, 'Submit').click()
  // The request must have reached the gateway before the page is left; otherwise it might not have
  // been sent at all.
  await expect.poll(() => gateway.getCalls(post)).toHaveLength(1)
  const navigation = page.getByRole('navigation')
  await navigation.getByRole('link', { name: 'Home' }).click()
  await expect(page.getByLabel('Subject')).toBeHidden()
  // Discards the page that was waiting for the answer. The app can know that it sent something,
  // but not what became of it.
  await page.reload()
  await page.goto('/feedback/create')
  await expect(page.getByText('what you sent may have arrived')).toBeVisible()
  await expect(page.getByLabel('Subject')).toHaveValue('Soup')
})

test('A contact without an e-mail address gets a message, also when the first try fails', async ({
  page,
  gateway,
}) => {
  // "&" and "%" have a meaning in web addresses, so the name survives a trip through one only if
  // it is encoded.
  const siteContacts = [{ id: 'smith', name: 'Smith & Sons 100%' }]
  await gateway.script({ call: 'GET /v2/site/contacts', body: { siteContacts }, times: 'always' })
  await signIn(page, await gateway.addUser(), '/contacts')
  await page.getByRole('link', { name: 'write' }).click()
  await expect(page.getByLabel('Subject')).toHaveValue('Smith & Sons 100%')
  await page.getByLabel('Comment').fill('The gate is open.')
  await gateway.script({ call: post, cut: true })
  await button(page, 'Submit').click()
  await button(page, 'Retry').click()
  // The name of the contact was not typed in, and has to come back all the same after the failed
  // try.
  await expect(page.getByLabel('Subject')).toHaveValue('Smith & Sons 100%')
  await button(page, 'Submit').click()
  await expect(thanks(page)).toBeVisible()
  // Takes the last call, whether or not the failed try is listed before it.
  const call = (await gateway.getCalls(post)).at(-1)
  expect(call?.body).toMatchObject({
    siteId: 'rivage-campus',
    title: 'Contact Us - Smith & Sons 100%',
    comment: 'The gate is open.',
  })
})
