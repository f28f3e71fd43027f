/*
 * Runs short histories of actions through the whole reducer and looks at the state they end in.
 * Most of them are about order and delay: a new request that the back end lists late, two with the
 * same title, details or places that arrive after the user has moved on. The helpers at the top
 * build requests and actions, and `reduce` plays them one after the other.
 */
import { expect, test } from 'vitest'
import type { RequestLocation } from '../types/RequestLocation'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestItem, ServiceRequestsAnswer } from '../types/ServiceRequestItem'
import { serviceRequestReducer } from './serviceRequestReducer'

/**
 * Starts from undefined, so that the first action meets the reducer's own initial state. Without
 * any action the result would be undefined, hence the `?.` in the tests.
 */
const reduce = (...actions: ServiceRequestAction[]) =>
  actions.reduce<ReturnType<typeof serviceRequestReducer> | undefined>(
    serviceRequestReducer,
    undefined,
  )

/**
 * The default title is escaped as HTML, unlike the one of `local`.
 */
const createRequest = (id: string, createdOn: string, displayTitle = 'Lamp &amp; plug') => ({
  id,
  displayTitle,
  createdOn,
  referenceNumber: '',
  modifiedOn: '',
  isFeedbackSubmitted: false,
})

/**
 * `listedBefore` says that a request with the id `old` was there before sending, so that one can't
 * be the arrival.
 */
const created = (payload: ServiceRequestItem): ServiceRequestAction => ({
  type: 'CREATE_POSTED',
  payload: { ...payload, listedBefore: ['old'] },
  images: [{ fileName: 'lamp.jpg', content: 'AAAA' }],
})

const listed = (
  fetchedAt: string,
  serviceRequests: ServiceRequestsAnswer['serviceRequests'],
): ServiceRequestAction => ({
  type: 'ALL_SERVICE_REQUESTS_RETURNED',
  serviceRequests,
  fetchedAt: Date.parse(fetchedAt),
})

/**
 * The title differs from the listed `Lamp &amp; plug` in its spaces and its plain `&`; the two
 * still have to be taken for the same.
 */
const local = createRequest('LOCAL-1', '2027-01-04T12:00:00.000Z', ' Lamp & plug ')
const other = createRequest('other', '2027-01-04T11:00:00Z', 'Chair')

// The first two rows lie just before and just after twenty minutes from 12:00:00, when `local` was
// made.
test.for<[what: string, at: string, arrived: string[], ids: string[]]>([
  ['is still missing', '12:19:59', [], ['LOCAL-1', 'other']],
  ['has been missing for twenty minutes', '12:20:01', [], ['other']],
  ['is there, by a clock that is behind', '12:00:30', ['server'], ['server', 'other']],
  ['is older: another one of that name', '12:00:30', ['old'], ['LOCAL-1', 'old', 'other']],
])('a new request that the back end lists only later: it %s', ([, at, arrived, ids]) => {
  // Two hours earlier than `local`, so a match can't depend on the time: `server` takes its place,
  // while `old` doesn't.
  const server = arrived.map(id => createRequest(id, '2027-01-04T10:00:00Z'))
  const state = reduce(created(local), listed(`2027-01-04T${at}.700Z`, [...server, other]))
  expect(state?.serviceRequests?.map(({ id }) => id)).toEqual(ids)
  // The images are kept exactly as long as the local request is in the list.
  expect(Object.keys(state?.localImages ?? {})).toEqual(ids.filter(id => id === 'LOCAL-1'))
})

test('of two new requests with one name, each is listed for itself', () => {
  const second = { ...local, id: 'LOCAL-2' }
  const server = (id: string) => createRequest(id, local.createdOn)
  // The second list repeats the first: `1` has already settled one request and must not settle the
  // other as well.
  const lists = [[server('1')], [server('1')], [server('2'), server('1')]]
  // Plays the two new requests and then the first `count` lists.
  const getIds = (count: number) =>
    reduce(
      created(local),
      created(second),
      ...lists.slice(0, count).map(list => listed('2027-01-04T12:01:00Z', list)),
    )?.serviceRequests?.map(({ id }) => id)
  // The request sent first is settled first, so `LOCAL-2` stays until `2` turns up.
  expect([0, 1, 2, 3].map(getIds)).toEqual([
    ['LOCAL-2', 'LOCAL-1'],
    ['LOCAL-2', '1'],
    ['LOCAL-2', '1'],
    ['2', '1'],
  ])
})

// The description is known from the details only, and the last list still says that no feedback
// was submitted; both have to survive, while the newer status wins.
test('a list that is read anew keeps what is known of a request, and tells how far it is', () => {
  const state = reduce(
    listed('2027-01-04T12:00:00Z', [other]),
    { type: 'ONE_SERVICE_REQUEST_FETCHING', id: 'other' },
    {
      type: 'ONE_SERVICE_REQUEST_RETURNED',
      serviceRequest: {
        ...other,
        currentStatus: 'Pending',
        description: 'It wobbles',
        messages: [],
      },
    },
    { type: 'FEEDBACK_SUCCESS', serviceRequestId: 'other' },
    listed('2027-01-04T12:01:00Z', [{ ...other, currentStatus: 'Completed' }]),
  )
  expect(state?.serviceRequests).toMatchObject([
    {
      id: 'other',
      currentStatus: 'Completed',
      description: 'It wobbles',
      isFeedbackSubmitted: true,
    },
  ])
})

// `other` is asked for last, so the answer for `LOCAL-1` that follows must not open it.
test('details that come late do not take the place of those that were asked for since', () => {
  const state = reduce(
    { type: 'ONE_SERVICE_REQUEST_FETCHING', id: 'LOCAL-1' },
    { type: 'ONE_SERVICE_REQUEST_FETCHING', id: 'other' },
    { type: 'ONE_SERVICE_REQUEST_RETURNED', serviceRequest: other },
    { type: 'ONE_SERVICE_REQUEST_RETURNED', serviceRequest: local },
  )
  expect(state?.currentServiceRequest?.id).toBe('other')
})

const place = (name: string, level: number): RequestLocation => ({
  id: name,
  name,
  title: name,
  level: { level },
})

const found = (
  siteId: string,
  locations: RequestLocation[],
  isUserSearch = false,
): ServiceRequestAction => ({ type: 'LOCATIONS_RETRIEVED', siteId, locations, isUserSearch })

test('places that were searched for join the others, and no other site has a say', () => {
  const searching = (siteId: string): ServiceRequestAction => ({
    type: 'LOCATIONS_SEARCHING',
    siteId,
  })
  const getNames = (...actions: ServiceRequestAction[]) =>
    reduce(...actions)?.locations.map(({ name }) => name)

  // `a` is already held and `Room` is found twice, yet each appears once. After the change to
  // `Harbour` the list is emptied, and the late answer for `Camp` adds nothing.
  const camp = [searching('Camp'), found('Camp', [place('House', 1), place('a', 2)])]
  const search = found('Camp', [place('a', 2), place('Room', 4), place('Room', 4)], true)
  expect(getNames(...camp, search)).toEqual(['House', 'a', 'Room'])
  expect(getNames(...camp, searching('Harbour'), search)).toEqual([])
})
