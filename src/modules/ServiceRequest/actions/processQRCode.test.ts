/*
 * Runs `processQRCode` against a real store with a faked back end, and checks both the resulting
 * `qrInfo` and the calls that were made. Each test starts anew at the site Camp, and `read` scans
 * a text and returns what the slice then says.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { getSampleCore } from '@/components/gallery/getSampleCore'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction } from '@/helpers/store/types'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { serviceRequestReducer } from '../reducers/serviceRequestReducer'
import { processQRCode } from './processQRCode'

const validate = 'GET /v2/servicerequest/validateqrcode'
const search = 'GET /v3/servicerequest/locationsearch'
const services = 'GET /v2/site/availableservices'
const notifications = 'GET /v2/notification/inapplist'
const theme = 'GET /v2/user/theme'

beforeEach(() => {
  saveTokens({ access_token: fakeToken(3600) })
  provideFakeCore({
    // The context must be merged for real: the site of a code only becomes the current one through
    // this action.
    coreReducer: (state = getSampleCore({ site: 'Camp' }), action: AppAction) =>
      action.type === 'USER_CONTEXT_RETURNED'
        ? { ...state, context: { ...state.context, ...action.context } }
        : state,
  })
  configureStore()
  store.injectReducer('ServiceRequest', serviceRequestReducer)
})

const user = { contactId: 'ada', theme: { id: 'river' } }
const read = async (content: string) => {
  await store.dispatch(processQRCode(content))
  return store.getState().ServiceRequest?.qrInfo
}

test.for([
  ['a text', 'Hello', undefined],
  ['an address without a place', 'https://any.example/service_request/qr/10', undefined],
  ['a code that is refused', 'https://any.example/service_request/qr/10/20', status(400)],
  ['one that leads to no site', 'https://any.example/service_request/qr/10/20', json(user)],
] as const)('%s is no code of a place', async ([, content, answer]) => {
  // Without an answer nothing is faked, as the text must fail in `readPlace` before any call.
  const calls = fakeBackEnd(answer ? { [validate]: answer } : {})
  expect(await read(content)).toMatchObject({
    scanError: true,
    isUnchecked: false,
    scanQRCode: null,
  })
  expect(calls.map(({ name }) => name)).toEqual(answer ? [validate] : [])
  expect(store.getState().Core.context.site?.id).toBe('Camp')
})

test('a code is not called a wrong one where it could not be checked', async () => {
  // A 500 is neither a success nor within 400 to 499, so the code counts as unchecked, not as
  // refused.
  fakeBackEnd({ [validate]: status(500) })
  const qrInfo = await read('https://any.example/service_request/qr/10/20')
  expect(qrInfo).toMatchObject({ scanError: true, isUnchecked: true })
})

test.for([
  ['Camp', false],
  ['Harbour', true],
] as const)(
  'a code of %s leads there, with all that belongs to the site',
  async ([site, isSiteChanged]) => {
    const calls = fakeBackEnd({
      [validate]: json({ ...user, site: { id: site, name: site } }),
      [services]: json({ availableServices: [] }),
      [theme]: json({ settings: [] }),
      [search]: json([{ id: 'room 4', name: 'Room 4', title: 'Room 4, House A' }]),
    })
    // The path matches in any case, `room%204` is decoded to `room 4`, and what follows the second
    // part is ignored.
    expect(await read('HTTPS://any.example/Service_Request/qr/10/room%204/more?a=b')).toEqual({
      scanProcessing: true,
      scanError: false,
      isUnchecked: false,
      scanQRCode: { siteId: '10', locationId: 'room 4' },
      isSiteChanged,
    })
    const names = [validate, services, search, notifications, theme]
    // Some calls may still start after the scan has ended, hence the wait; their order counts as
    // well.
    await vi.waitFor(() => expect(calls.map(({ name }) => name)).toEqual(names))
    expect(calls[0]?.query).toMatchObject({ siteId: '10', locationId: 'room 4' })
    // The search takes the site from the answer, not the `10` of the code; text and number are the
    // defaults of `locationSearch`.
    expect(calls.find(({ name }) => name === search)?.query).toEqual({
      'subscription-key': expect.any(String),
      siteId: site,
      locationtext: '   ',
      top: '100000',
    })
    expect(store.getState().ServiceRequest?.locations).toMatchObject([{ id: 'room 4' }])
  },
)
