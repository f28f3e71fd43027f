/*
 * Tests the page that stands between a login and the app until the pending legal documents are
 * agreed to. Each test starts signed in, with /order?table=7 as the page to return to, and changes
 * single answers of the fake back end or the kind of device. The consents sent are read from the
 * recorded calls. The global styles are loaded because one test measures where things stand on the
 * screen.
 */
import '@/components/styles/global.css'
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { device, provideDevice } from '@/helpers/device/device'
import { fakeBackEnd, json, type SentCall, status } from '@/helpers/fetch/fakeBackEnd'
import { type LegalDocType, legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import LegalDocsPageContainer from './LegalDocsPageContainer'

const list = 'GET /v3/legaldocuments'
const acknowledgements = 'GET /v3/legaldocuments/acknowledgements'
const consent = 'POST /v3/legaldocuments/acknowledgements'

/**
 * Takes pairs of id and type, in the order in which the back end is to list them. Two entries may
 * share a type, as the two privacy policies below do.
 */
const documents = (...listed: [id: string, type: LegalDocType][]) =>
  json({ documents: listed.map(([id, type]) => ({ id, type: typeOf(type) })) })
const typeOf = (type: LegalDocType) => ({ value: legalDocTypeNamesToCodeMap[type] })

/**
 * By default nothing has been acknowledged, so every type listed here is still due.
 */
const answers = {
  [list]: documents(
    ['terms', 'terms_of_use'],
    ['new', 'privacy_policy'],
    ['old', 'privacy_policy'],
  ),
  [acknowledgements]: json({ acknowledgements: [] }),
  [consent]: () => Response.json({}, { status: 202 }),
}
/** Each document tells its own name. */
const answerText = ({ name }: SentCall) => {
  // The last part of the path is the id: "GET /v3/legaldocuments/new" gives "new".
  const id = name.split('/').at(-1)
  return Response.json({ id, data: `&lt;p&gt;Text of ${id}&lt;/p&gt;` })
}

/**
 * Kept from before any test provides another device, to build phones from it and to put it back.
 */
const browser = device

beforeEach(async () => {
  // A test before this one may have left a phone behind.
  provideDevice(browser)
  await signInForTest()
  // The region comes with this action, as none of the answers above tells it.
  store.dispatch({ type: 'LOGGED_IN', username: 'ada@site.example', currentGeoCode: 'EU' })
  appHistory.replace('/access/legal', { from: { pathname: '/order', search: '?table=7' } })
})

/**
 * Returns a function rather than a list: the consents are counted when it is called, after the
 * clicks, and not when the page opens. Calls that no answer names fall to answerText.
 */
const open = async (changes: Partial<typeof answers> = {}) => {
  const calls = fakeBackEnd({ ...answers, ...changes }, answerText)
  await renderWithStore(<LegalDocsPageContainer />)
  return () => calls.filter(({ name }) => name === consent).map(({ query }) => query.documentId)
}
const button = (name: string) => page.getByRole('button', { name })
/**
 * Both parts are compared, so losing the query on the way back would fail too.
 */
const expectReturn = () =>
  vi.waitFor(() =>
    expect(appHistory.location).toMatchObject({ pathname: '/order', search: '?table=7' }),
  )

test('a browser asks for the privacy policy that the user lacks, and returns to the page', async () => {
  const getConsents = await open()
  await expect.element(page.getByText('Text of new', { exact: true })).toBeVisible()
  await button('Continue').click()
  await expectReturn()
  // One consent: the terms are not asked for in a browser, and of the two policies the one listed
  // first counts.
  expect(getConsents()).toEqual(['new'])
})

test('a phone asks for both documents at once, and for a tick', async () => {
  provideDevice({ ...browser, isNative: true })
  const getConsents = await open()
  await expect.element(page.getByText('Text of terms')).toBeVisible()
  // The tick comes first; until then the button does nothing.
  await expect.element(button('I agree')).toBeDisabled()
  await page.getByRole('checkbox', { name: 'I accept these Terms and Conditions.' }).click()
  await button('I agree').click()
  await expectReturn()
  // One click sends both consents, the policy before the terms, although the text shown is that of
  // the terms.
  expect(getConsents()).toEqual(['new', 'terms'])
})

test('what the user ticks, and what went wrong, stand above the button, not beside it', async () => {
  provideDevice({ ...browser, isNative: true })
  // The size of a small phone, where things side by side would be tight.
  await page.viewport(375, 667)
  await open({ [consent]: status(500) })
  const tick = page.getByRole('checkbox')
  await tick.click()
  await button('I agree').click()
  const message = page.getByRole('alert')
  await expect.element(message).toBeVisible()
  // The lower edges of the message and of the tick box, in this order. The defaults satisfy the
  // type checker, as a mapped array may be shorter than the pattern.
  const [messageEnd = 0, tickEnd = 0] = [message, tick].map(
    part => part.element().getBoundingClientRect().bottom,
  )
  expect(messageEnd).toBeLessThan(tickEnd)
  // Together with the line before, this demands message, tick box and button from top to bottom,
  // without overlap.
  expect(tickEnd).toBeLessThan(button('I agree').element().getBoundingClientRect().top)
})

test('who agreed to an earlier policy is told that it has changed', async () => {
  // Its id is not in the list, but its type is, which is enough for the notice of a change.
  const earlier = { documentId: 'older', type: typeOf('privacy_policy') }
  await open({ [acknowledgements]: json({ acknowledgements: [earlier] }) })
  await expect
    .element(page.getByRole('status'))
    .toHaveTextContent('The “Privacy Policy” have been modified')
})

test('the app is not open where one of the documents is missing', async () => {
  // The terms are missing from the list. Even a browser, which never asks for them, gets no
  // further while the policy is still to be acknowledged.
  await open({ [list]: documents(['new', 'privacy_policy']) })
  await expect.element(page.getByRole('heading', { name: 'Coming soon' })).toBeVisible()
  await button('Log out').click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/'))
})

test('that a document was missing at the last visit is not taken for granted', async () => {
  // The store now says that there are no documents, fetched just now. The page must ask again all
  // the same and find the policy.
  store.dispatch({ type: 'ALL_LEGAL_DOCUMENTS_RETURNED', documents: [], fetchedAt: new Date() })
  await open()
  await expect.element(page.getByText('Text of new', { exact: true })).toBeVisible()
})

test('whatever fails can be tried again, or left', async () => {
  // Every wrapped answer has its own flag, so the list and the consent each fail once,
  // independently of each other.
  const failOnce = (answer: () => Response) => {
    let hasFailed = false
    return () => {
      if (hasFailed) return answer()
      hasFailed = true
      return status(500)()
    }
  }
  await open({ [list]: failOnce(answers[list]), [consent]: failOnce(answers[consent]) })
  await expect.element(button('Log out')).toBeVisible()
  // The first retry repeats the list; the consent then fails for its own first time and works at
  // the second click.
  await button('Retry').click()
  await button('Continue').click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrong')
  await button('Continue').click()
  await expectReturn()
})
