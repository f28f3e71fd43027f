/*
 * Lists what may be dispatched to the slice of service requests, as a union that TypeScript tells
 * apart by `type`. One map holds the payload under the name of its action, the union is derived
 * from that map, and the augmentation at the end enters it into the store's `Actions`. All of this
 * serves the compiler and leaves nothing at run time.
 */
import type { Site } from '@/modules/Core/types/Site'
import type { AttachmentUpload } from './Attachment'
import type { FollowUpDraft } from './FollowUpDraft'
import type { QrInfo } from './QrInfo'
import type { RequestLocation } from './RequestLocation'
import type { RequestTemplate } from './RequestTemplate'
import type { ServiceRequestDraft } from './ServiceRequestDraft'
import type { ServiceRequestItem, ServiceRequestsAnswer } from './ServiceRequestItem'
import type { ServiceRequestMessage } from './ServiceRequestMessage'
import type { ServiceRequestType } from './ServiceRequestType'

interface OfRequest {
  serviceRequestId: string
}

/** Answers come late: they name the site that was asked for. */
interface OfSite {
  siteId: string
}

interface Payloads {
  ALL_SERVICE_REQUESTS_RETURNED: ServiceRequestsAnswer & { fetchedAt: number }
  ONE_SERVICE_REQUEST_FETCHING: { id: string }
  ONE_SERVICE_REQUEST_RETURNED: { serviceRequest: ServiceRequestItem }
  FOLLOW_UP_CHANGED: OfRequest & { changes: Partial<FollowUpDraft> }
  COMMENT_SUCCESS: OfRequest & { comment: ServiceRequestMessage }
  FEEDBACK_SUCCESS: OfRequest
  /**
   * The files travel beside the request: its own `images` are references with an id, while these
   * still carry their content.
   */
  CREATE_POSTED: { payload: ServiceRequestItem; images: AttachmentUpload[] }
  NEW_REQUEST_CHANGED: { path: string; changes: Partial<ServiceRequestDraft> }
  NEW_REQUEST_SENT: { path: string }
  LOCATIONS_SEARCHING: OfSite
  LOCATIONS_RETRIEVED: OfSite & {
    locations: RequestLocation[]
    locationtext?: string
    isUserSearch: boolean
  }
  TEMPLATES_RETRIEVED: { assetTypeId: string; templates: RequestTemplate[] }
  SERVICE_REQUEST_TYPES_REQUEST: OfSite
  SERVICE_REQUEST_TYPES_SUCCESS: OfSite & { requestTypes: ServiceRequestType[] }
  SERVICE_REQUEST_SITES_SUCCESS: { sites: Site[] }
  UPDATE_QR_INFO: { payload: Partial<QrInfo> }
  VIEW_TUTORIALS: { lastDisplayed: number }
}

/**
 * Gives each payload its key as `type`, then indexes the map by all its keys, which leaves a
 * union: one member is `{ type: 'NEW_REQUEST_SENT' } & { path: string }`. A new action needs no
 * more than an entry in `Payloads`.
 */
export type ServiceRequestAction = {
  [Type in keyof Payloads]: { type: Type } & Payloads[Type]
}[keyof Payloads]

declare module '@/helpers/store/types' {
  interface Actions {
    ServiceRequest: ServiceRequestAction
  }
}
