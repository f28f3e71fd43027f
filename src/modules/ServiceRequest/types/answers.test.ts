/*
 * Hands sample answers from the mock data to `testAnswers`, together with the schemas that the app
 * reads them by. Each entry has the schema first and then its samples: the list of requests is one
 * sample, while the details give one for each request, as such an answer holds a single one.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { contacts, requestTypes, templates } from '../mockResponse/choices'
import { getPlaces } from '../mockResponse/places'
import { createRequests, toDetails, toListEntry } from '../mockResponse/requests'
import { LocationsAnswer } from './RequestLocation'
import { TemplatesAnswer } from './RequestTemplate'
import { ServiceRequestAnswer, ServiceRequestsAnswer } from './ServiceRequestItem'
import { RequestTypesAnswer } from './ServiceRequestType'
import { ContactsAnswer } from './SiteContact'

/**
 * Made once, so that list and details are drawn from the same requests.
 */
const requests = createRequests()

testAnswers({
  'service requests': [ServiceRequestsAnswer, { serviceRequests: requests.map(toListEntry) }],
  'details of service requests': [
    ServiceRequestAnswer,
    ...requests.map(request => ({ serviceRequest: toDetails(request) })),
  ],
  'places for service requests': [LocationsAnswer, getPlaces('rivage-campus')],
  'templates of service requests': [TemplatesAnswer, templates],
  'types of service requests': [RequestTypesAnswer, { serviceRequestTypes: requestTypes }],
  'people for service requests': [ContactsAnswer, { data: contacts }],
})
