/*
 * Opens the whole Faq module in a browser and walks through it as a user does. Each test sets the
 * answers with `fakeBackEnd` before it opens a path, and a second `fakeBackEnd` changes what later
 * requests get. The recorded calls show how often, and for which site, the module asked.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { AppCache } from '@/helpers/cache/AppCache'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { categories } from '../mockResponse/categories'
import Faq from './Faq'

const getFaq = 'GET /v1/content/faq'
const row = (name: string) => page.getByRole('link', { name })
const answerTo = (question: string) => page.getByRole('button', { name: question })

test('a category opens with its expanded answers, and each question opens on its own', async () => {
  const calls = fakeBackEnd({ [getFaq]: json({ categories }) })
  await openModule(Faq, '/faq')
  await row('Food and drink').click()
  await expect.element(page.getByText('Monday to Friday from 11:30')).toBeVisible()
  await expect.element(page.getByText('With your badge')).not.toBeVisible()
  await answerTo('How do I pay?').click()
  await expect.element(page.getByText('With your badge')).toBeVisible()
  // The first question is still open: opening another one does not close it.
  await expect.element(page.getByText('Monday to Friday from 11:30')).toBeVisible()
  // One request served both pages, as going from the list to the category did not ask again.
  expect(calls.map(({ query }) => query.siteId)).toEqual(['Haldenvoss Campus'])
})

test('a link to a category works where nothing is known yet', async () => {
  fakeBackEnd({ [getFaq]: json({ categories }) })
  // `Number('02')` is 2, so the leading zero still finds the category.
  await openModule(Faq, '/faq/02')
  await expect.element(page.getByRole('heading', { name: 'Building and workplace' })).toBeVisible()
})

// The first path has a segment more than a category page; the second has the right form, but no
// category has the id 9.
test.for(['/faq/02/3', '/faq/9'])('%s, which is nowhere, leads to the first page', async path => {
  fakeBackEnd({ [getFaq]: json({ categories }) })
  await openModule(Faq, path)
  await expect.element(row('Getting here')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/faq')
})

test('a category that came without its questions has them when it is opened', async () => {
  // A category without `questions` still passes `FaqAnswer`, with an empty list in their place.
  const damaged = categories.map(({ faqCategoryId, name }) => ({ faqCategoryId, name }))
  fakeBackEnd({ [getFaq]: json({ categories: damaged }) })
  await openModule(Faq, '/faq')
  await expect.element(row('Food and drink')).toBeVisible()
  // Without the flush the click would reuse the first answer, as the single call in the first test
  // shows.
  await AppCache.flush()
  fakeBackEnd({ [getFaq]: json({ categories }) })
  await row('Food and drink').click()
  await expect.element(answerTo('How do I pay?')).toBeVisible()
})

test('a site without questions says so, and leads home', async () => {
  fakeBackEnd({ [getFaq]: json({}) })
  await openModule(Faq, '/faq')
  await expect.element(page.getByText('FAQ empty')).toBeVisible()
  await page.getByRole('button', { name: 'Navigate to home page' }).click()
  expect(appHistory.location.pathname).toBe('/')
})

test.for([
  ['a refusal', status(500)],
  ['a broken connection', () => Promise.reject(new TypeError())],
] as const)('after %s the page can try again', async ([, fail]) => {
  // No path has an answer of its own here, so the request ends in `fail`.
  fakeBackEnd({}, fail)
  await openModule(Faq, '/faq')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect.element(retry).toBeVisible()
  fakeBackEnd({ [getFaq]: json({ categories }) })
  await retry.click()
  await expect.element(row('Getting here')).toBeVisible()
})

test('a failed refresh leaves the questions in place', async () => {
  fakeBackEnd({ [getFaq]: json({ categories }) })
  await openModule(Faq, '/faq')
  await row('Getting here').click()
  await AppCache.flush()
  const calls = fakeBackEnd({}, status(500))
  appHistory.push('/faq')
  // Waits until the refresh has been asked for; before that, a row still in place would prove
  // nothing.
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  await expect.element(row('Getting here')).toBeVisible()
})

test('the questions of one site are never shown at another', async () => {
  fakeBackEnd({ [getFaq]: json({ categories }) })
  const { enterSite } = await openModule(Faq, '/faq')
  await expect.element(row('Getting here')).toBeVisible()
  // This promise never settles, which holds the page between the two sites.
  fakeBackEnd({}, () => new Promise(() => {}))
  enterSite('Camp')
  await expect.element(page.getByText('Loading...')).toBeVisible()
  // `query` looks once and does not wait, so it has to come after `Loading...` has shown that the
  // switch took place.
  expect(row('Getting here').query()).toBeNull()
})
