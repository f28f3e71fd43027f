import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { AppAction } from '@/helpers/store/types'
import { mockResponse } from '../mockResponse'
import type { AttachmentUpload } from '../types/Attachment'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

interface NewServiceRequest {
  siteId: string
  /** Absent when the place was typed. */
  locationId?: string
  title: string
  description: string
  templateId?: string
  /** Empty when the user is the person affected. */
  raisedForId?: string
  buildingText?: string
  roomText?: string
  images: AttachmentUpload[]
  /** A category, or the id of a request type. */
  requestTypeId?: string
  /** The pages on which it was written. */
  path: string
  /** The requests of this title that are there already. */
  listedBefore?: string[]
}

const toBody = { toBody: true }

/** Says whether a draft has left; it outlives a reload, which takes the answer with it. */
export const noteSent = (path: string, sent: ServiceRequestDraft['sent']): AppAction => ({
  type: 'NEW_REQUEST_CHANGED',
  path,
  changes: { sent },
})

/** The whole second, like the times of the back end. */
const getSecond = () => new Date(Math.floor(Date.now() / 1000) * 1000).toISOString()

/** Sends a request, and lists it at once: the back end takes a while before it does so. */
export const create = createApiAction<NewServiceRequest>({
  argConfig: {
    siteId: toBody,
    locationId: toBody,
    title: toBody,
    description: toBody,
    templateId: toBody,
    raisedForId: toBody,
    buildingText: toBody,
    roomText: toBody,
    images: toBody,
    requestTypeId: toBody,
    path: {},
    listedBefore: {},
  },
  preRequest: mainApi('POST', '/v2/servicerequest'),
  lockAction: ({ path, listedBefore }) => noteSent(path, { listedBefore }),
  releaseAction: ({ path }) => noteSent(path, undefined),
  then: {
    200: (_, dispatch, { title, description, raisedForId, images, listedBefore }) =>
      dispatch({
        type: 'CREATE_POSTED',
        payload: {
          id: `LOCAL-${crypto.randomUUID()}`,
          referenceNumber: '',
          displayTitle: title,
          description,
          raisedForId,
          currentStatus: 'local',
          createdOn: getSecond(),
          modifiedOn: '',
          messages: [],
          listedBefore,
        },
        images,
      }),
    other: failWith('Error creating service request'),
  },
  mock: mockResponse.createServiceRequest,
})
