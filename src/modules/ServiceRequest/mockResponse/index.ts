/*
 * Pairs each service request call with a status and a function that gives the data of its answer.
 * These functions take no arguments, so the samples are the same whatever site or request was
 * asked for. A sample module is imported inside the function that needs it, and the module system
 * loads it once, however often it is asked for.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

/**
 * For calls that only send something: there is nothing to read back.
 */
const none = async () => undefined
const choices = () => import('./choices')

/** What a mock-data build answers; the sample data are loaded only when they are read. */
export const mockResponse = {
  getAllServiceRequests: createMockResponse(200, async () => {
    const { createRequests, toListEntry } = await import('./requests')
    return { serviceRequests: createRequests().map(toListEntry) }
  }),
  getOneServiceRequest: createMockResponse(200, async () => {
    // This is the flickering light, the one with id `request-1` in the list.
    const { createRequest, toDetails } = await import('./requests')
    return { serviceRequest: toDetails(createRequest()) }
  }),
  searchLocations: createMockResponse(200, async () => {
    const { campus } = await import('@/modules/Core/mockResponse/sites')
    // The places are those of the campus, even if another site was searched.
    return (await import('./places')).getPlaces(campus.id)
  }),
  createServiceRequest: createMockResponse(200, none),
  createComment: createMockResponse(200, none),
  createFeedback: createMockResponse(202, none),
  getTemplates: createMockResponse(200, async () => (await choices()).templates),
  getSiteContacts: createMockResponse(200, async () => ({ data: (await choices()).contacts })),
  checkQrInfo: createMockResponse(
    200,
    async () => (await import('@/modules/Core/mockResponse/userContext')).userContext,
  ),
  getServiceRequestTypes: createMockResponse(200, async () => ({
    serviceRequestTypes: (await choices()).requestTypes,
  })),
  getServiceRequestSites: createMockResponse(200, async () => {
    const { campus, hospital } = await import('@/modules/Core/mockResponse/sites')
    return { sites: [campus, hospital] }
  }),
}
