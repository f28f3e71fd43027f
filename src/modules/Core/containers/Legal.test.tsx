/*
 * Runs the legal pages through their routes with a faked back end: agreeing to a changed document,
 * a consent that fails, and addresses without a document. Each test opens a path through the same
 * helper, which also sets the page to return to.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { signInForTest } from '../helpers/signInForTest'
import Legal from './Legal'

const type = { value: legalDocTypeNamesToCodeMap.privacy_policy }
/**
 * The user has agreed to "old", while the list now offers "new" of the same type. That difference
 * is what makes the page speak of a modification.
 */
const answers = {
  'GET /v2/geolocations': json({ geolocationCode: 'EU', geolocations: [] }),
  'GET /v3/legaldocuments': json({ documents: [{ id: 'new', type }] }),
  'GET /v3/legaldocuments/acknowledgements': json({
    acknowledgements: [{ documentId: 'old', type, acknowledgedOn: '2024-2-5' }],
  }),
  'GET /v3/legaldocuments/new': json({ id: 'new', data: '<p>Text of new</p>' }),
  'POST /v3/legaldocuments/acknowledgements': () => Response.json({}, { status: 202 }),
}

beforeEach(async () => {
  await signInForTest()
})

/**
 * Changes replace the answers of the same name and leave the rest. The state of the history entry
 * names /faq as the page that the user was kept from.
 */
const open = async (path: string, changes: Partial<typeof answers> = {}) => {
  const calls = fakeBackEnd({ ...answers, ...changes })
  appHistory.replace(path, { from: { pathname: '/faq' } })
  await renderWithStore(<Legal />)
  return calls
}
const acknowledge = page.getByRole('button', { name: 'Acknowledge' })

test('who agrees to a changed document returns to the page that it had kept them from', async () => {
  const calls = await open('/legal/privacy_policy/current')
  await expect.element(page.getByText('have been modified')).toBeVisible()
  // Where the user lives was not kept on the device.
  expect(calls.find(({ name }) => name === 'GET /v3/legaldocuments')?.query.geoCode).toBe('EU')
  await acknowledge.click()
  // Agreeing waits for the answer to the POST before the page is left, so the path is polled.
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/faq'))
})

test('a consent that the back end has not taken counts for nothing', async () => {
  await open('/legal/privacy_policy/current', {
    'POST /v3/legaldocuments/acknowledgements': status(500),
  })
  await acknowledge.click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrong')
  // The button has to be usable again after a failure, or the user could not repeat the consent.
  await expect.element(acknowledge).toBeEnabled()
})

// No document is called "imprint"; "constructor" is a name that every plain object inherits, so a
// careless lookup would find something; "/legal" lacks the parts that the document route needs.
test.each(['/legal/imprint/current', '/legal/constructor/current', '/legal'])(
  '%s says that there is no such document',
  async path => {
    await open(path)
    await expect.element(page.getByText('does not exist')).toBeVisible()
  },
)
