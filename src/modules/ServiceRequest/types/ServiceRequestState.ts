import type { Site } from '@/modules/Core/types/Site'
import type { AttachmentUpload } from './Attachment'
import type { FollowUpDraft } from './FollowUpDraft'
import type { QrInfo } from './QrInfo'
import type { RequestLocation } from './RequestLocation'
import type { RequestTemplate } from './RequestTemplate'
import type { ServiceRequestDraft } from './ServiceRequestDraft'
import type { ServiceRequestItem } from './ServiceRequestItem'
import type { ServiceRequestType } from './ServiceRequestType'

export interface ServiceRequestState {
  /** First those that the back end doesn't list yet. Absent until the list was read. */
  serviceRequests?: ServiceRequestItem[]
  /** When the list was read last during this visit. */
  listedAt?: number
  /** The request that was asked for last: it counts only where its id is wanted. */
  currentServiceRequest?: ServiceRequestItem
  currentServiceRequestId?: string
  /** The files of requests that the back end doesn't list yet, by request: too large to be kept. */
  localImages: Record<string, AttachmentUpload[]>
  /** What the user is writing about their requests, by request. */
  drafts: Record<string, Partial<FollowUpDraft> | undefined>
  /** What the user writes for a new request, by the path of its pages; all else has its default. */
  newRequests: Record<string, Partial<ServiceRequestDraft> | undefined>
  /** All places of a site, or those that were searched for. */
  locations: RequestLocation[]
  locationsSiteId?: string
  /** By the `assetTypeId` of a place. */
  templates: Record<string, RequestTemplate[]>
  requestTypes?: ServiceRequestType[]
  requestTypesSiteId?: string
  /** Where the user may ask for something. */
  sites?: Site[]
  qrInfo: QrInfo
  tutorials: { lastDisplayed?: number }
}

declare module '@/helpers/store/types' {
  interface RootState {
    ServiceRequest?: ServiceRequestState
  }
}
