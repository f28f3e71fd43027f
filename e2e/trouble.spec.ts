/*
 * Asks for help from the login page, where nobody is signed in, and compares what reaches the
 * gateway. The ordinary form sends one comment put together from its fields, the other brand's
 * form sends the fields themselves. Both have to keep what was typed when a sending fails, even if
 * the user has left the form before the answer comes.
 */
import type { Page, Route } from '@playwright/test'
import { BrandName } from '@/helpers/brand/BrandName'
import { expect, test } from './support/test.ts'

/**
 * Begins at the login and fills the fields by their labels. It doesn't wait for an answer, so the
 * caller can look at what happens in between.
 */
const askForHelp = async (page: Page, fields: Record<string, string>) => {
  await page.goto('/')
  await page.getByRole('button', { name: "I'm having trouble logging in" }).click()
  for (const [name, value] of Object.entries(fields)) await page.getByLabel(name).fill(value)
  await page.getByRole('button', { name: 'Submit' }).click()
}

test('Who cannot log in writes to the service desk', async ({ page, gateway }) => {
  // The spaces around "Halden" are gone in the comment, and the city left out here appears as
  // "none provided".
  await askForHelp(page, {
    Email: 'ada@site.example',
    'Mobile phone': '+49 170 1234567',
    Company: ' Halden ',
    Comment: 'I get no mail',
  })
  await expect(page.getByText("We'll get back to you")).toBeVisible()
  const [feedback] = await gateway.getCalls('POST /v2/feedback')
  expect(feedback?.body).toMatchObject({
    title: 'I have trouble logging in',
    comment: [
      'Language: en-US',
      'Geography: EU',
      'E-mail: ada@site.example',
      'Phone: +49 170 1234567',
      'Company: Halden',
      'City / location name: none provided',
      'What went wrong: I get no mail',
    ].join(', \n'),
  })
})

test('Rudozuzer has a form of its own, which keeps what was typed when it fails', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  const fields = { 'Full name': 'Ada Byron', Email: 'ada@site.example', village: 'Salt Pan' }
  // Only the first sending fails, so the second press of the button goes through.
  await gateway.script({ call: 'POST /v1/support/email', status: 503 })
  await askForHelp(page, fields)
  await expect(page.getByRole('alert')).toContainText('may have arrived')

  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText("We'll get back to you")).toBeVisible()
  // The first call is the failed one and is skipped. `toEqual` also demands the field that was
  // left empty, as an empty string.
  const [, email] = await gateway.getCalls('POST /v1/support/email')
  expect(email?.body).toEqual({
    fullName: 'Ada Byron',
    email: 'ada@site.example',
    village: 'Salt Pan',
    employer: '',
  })
})

test('Who goes back to the login meanwhile stays there, and learns that the message may be lost', async ({
  page,
  gateway,
}) => {
  // The promise puts its `resolve` in here at once, before the route is set. The first request
  // then hands its route to the test and stays open until `continue` is called.
  let hold = (_: Route) => {}
  const held = new Promise<Route>(resolve => {
    hold = resolve
  })
  await gateway.script({ call: 'POST /v2/feedback', status: 503 })
  await page.route(/\/v2\/feedback/, route => hold(route))
  await askForHelp(page, {
    Email: 'ada@site.example',
    'Mobile phone': '+49 170 1234567',
    Company: 'Halden',
    Comment: 'I get no mail',
  })
  const call = await held
  // The user leaves while the request is still held, so the failure arrives on the login page.
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible()
  // Now the request reaches the gateway and gets the scripted 503.
  await call.continue()
  await expect(page.getByText('may have arrived')).toBeVisible()
  await page.goForward()
  await expect(page.getByLabel('Comment')).toHaveValue('I get no mail')
})
