/** The call whose beginning or end each action tells. */
export const lockActions = {
  FEEDBACK_POSTING: { createServiceRequestFeedback: true },
  FEEDBACK_POSTED: { createServiceRequestFeedback: false },
  CREATE_POSTING: { createServiceRequest: true },
  CREATE_POSTED: { createServiceRequest: false },
  CREATE_FAILED: { createServiceRequest: false },
  SERVICE_REQUEST_SITES_FETCHING: { getServiceRequestSites: true },
  SERVICE_REQUEST_SITES_SUCCESS: { getServiceRequestSites: false },
  SERVICE_REQUEST_SITES_FAILURE: { getServiceRequestSites: false },
}
