/*
 * Opens the contacts module in a browser against a faked back end and checks what the user sees
 * and can reach. Covered are the links per brand and service, the site that a message is sent to,
 * and what is shown while contacts are unknown, empty or known from before. The answers are set
 * before the step that causes a request, so the order of the lines matters.
 */
import { afterEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { defaultSettings } from '@/helpers/settings/defaultSettings'
import { settings } from '@/helpers/settings/settings'
import Contacts from './Contacts'

const getContacts = 'GET /v2/site/contacts'
/**
 * The space and the ampersand show that the subject is encoded: "Desk & bar" becomes
 * "Desk%20%26%20bar".
 */
const desk = { id: '1', name: 'Desk & bar', phone: '+33 4 65', email: 'desk@site.example' }
/**
 * With neither a number nor a usable address, only the form is left.
 */
const night = { id: '2', name: 'Night', phone: null, email: 'none' }
const row = (name: string) => page.getByRole('listitem').filter({ hasText: name })

const getLinks = async (name: string) => {
  // The links are read at once, without waiting, so the row has to be there first.
  await expect.element(row(name)).toBeVisible()
  const links = row(name).getByRole('link').elements()
  return links.map(link => link.getAttribute('href'))
}

// The settings are shared by the tests, so the brand that one of them sets must not remain for the
// next.
afterEach(() => {
  settings.APP_NAME = defaultSettings.APP_NAME
})

// The first case also has the service's name in lower case, which is expected to count as well.
test.for([
  {
    brand: 'Pirex',
    service: 'feedback',
    form: ['/contacts/form?subject=Night&siteId=Haldenvoss+Campus'],
  },
  { brand: 'Pirex', service: 'Faq', form: [] },
  { brand: 'Rudozuzer', service: 'Feedback', form: [] },
])(
  '$brand with the service $service offers what reaches a contact',
  async ({ brand, service, form }) => {
    settings.APP_NAME = brand
    fakeBackEnd({ [getContacts]: json({ siteContacts: [desk, night] }) })
    await openModule(Contacts, '/contacts', { services: [{ name: service }] })
    expect(await getLinks('Desk')).toEqual([
      'tel:+33465',
      'mailto:desk@site.example?subject=Desk%20%26%20bar',
    ])
    expect(await getLinks('Night')).toEqual(form)
  },
)

test('a message reaches the site of its contact, wherever the user has gone meanwhile', async () => {
  fakeBackEnd({ [getContacts]: json({ siteContacts: [night] }) })
  const services = [{ name: 'Feedback' }]
  const { enterSite } = await openModule(Contacts, '/contacts', { services })
  await row('Night').getByRole('link').click()
  await page.getByLabelText('Comment').fill('Please call.')
  // Set only now, so that "calls" holds just what is requested from here on, and sending the form
  // fails.
  const calls = fakeBackEnd({}, status(500))
  enterSite('Camp')
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect.element(page.getByText('what you sent may have arrived')).toBeVisible()
  // One call, with the site that the link was made for, although the user is at another by then.
  expect(calls.map(({ body }) => body)).toMatchObject([{ siteId: 'Haldenvoss Campus' }])
})

test('nobody is told that there are no contacts before that is known, at any site', async () => {
  const nothing = page.getByText('did not return any result')
  fakeBackEnd({ [getContacts]: status(500) })
  const { enterSite } = await openModule(Contacts, '/contacts')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect.element(retry).toBeVisible()
  expect(nothing.query()).toBeNull()

  const calls = fakeBackEnd({ [getContacts]: json({ siteContacts: [desk] }) })
  await retry.click()
  await expect.element(row('Desk')).toBeVisible()

  // Only an answer without contacts lets the page say that there are none; the failure above did
  // not.
  fakeBackEnd({ [getContacts]: json({ siteContacts: [] }) })
  enterSite('Camp')
  await expect.element(nothing).toBeVisible()
  expect(row('Desk').query()).toBeNull()

  // From here on no request is ever answered, so the row can only come from what was known of the
  // first site.
  fakeBackEnd({}, () => new Promise(() => {}))
  enterSite('Haldenvoss Campus')
  await expect.element(row('Desk')).toBeVisible()
  // These are the calls to the second back end alone: the retry made one, for the site of that
  // moment.
  expect(calls.map(({ query }) => query.siteId)).toEqual(['Haldenvoss Campus'])
})
