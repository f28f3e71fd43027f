import { expect, test } from 'vitest'
import type { RequestLocation } from '../types/RequestLocation'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestItem, ServiceRequestsAnswer } from '../types/ServiceRequestItem'
import { serviceRequestReducer } from './serviceRequestReducer'

const reduce = (...actions: ServiceRequestAction[]) =>
  actions.reduce<ReturnType<typeof serviceRequestReducer> | undefined>(
    serviceRequestReducer,
    undefined,
  )

const createRequest = (id: string, createdOn: string, displayTitle = 'Lamp') => ({
  id,
  displayTitle,
  createdOn,
  referenceNumber: '',
  modifiedOn: '',
  isFeedbackSubmitted: false,
})

const created = (payload: ServiceRequestItem): ServiceRequestAction => ({
  type: 'CREATE_POSTED',
  payload,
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

const local = createRequest('LOCAL-1', '2027-01-04T12:00:00.000Z', ' Lamp ')
const other = createRequest('other', '2027-01-04T11:00:00Z', 'Chair')

test.for<[what: string, at: string, arrived: string | undefined, ids: string[]]>([
  ['is still missing', '12:09:59', undefined, ['LOCAL-1', 'other']],
  ['has been missing for ten minutes', '12:10:01', undefined, ['other']],
  ['is there', '12:00:30', '12:00:00', ['server', 'other']],
  ['is older: another one of that name', '12:00:30', '11:59:59', ['LOCAL-1', 'server', 'other']],
])('a new request that the back end lists only later: it %s', ([, at, arrived, ids]) => {
  const server = arrived ? [createRequest('server', `2027-01-04T${arrived}Z`)] : []
  const state = reduce(created(local), listed(`2027-01-04T${at}.700Z`, [...server, other]))
  expect(state?.serviceRequests?.map(({ id }) => id)).toEqual(ids)
  expect(Object.keys(state?.localImages ?? {})).toEqual(ids.filter(id => id === 'LOCAL-1'))
})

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

  const camp = [searching('Camp'), found('Camp', [place('House', 1), place('a', 2)])]
  const search = found('Camp', [place('a', 2), place('Room', 4), place('Room', 4)], true)
  expect(getNames(...camp, search)).toEqual(['House', 'a', 'Room'])
  expect(getNames(...camp, searching('Harbour'), search)).toEqual([])
})
