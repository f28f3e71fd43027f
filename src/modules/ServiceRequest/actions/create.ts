import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { AttachmentUpload } from '../types/Attachment'
import { kept } from './kept'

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
  /** The requests of this title that are there already. */
  listedBefore?: string[]
}

const toBody = { toBody: true }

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
    listedBefore: {},
  },
  preRequest: mainApi('POST', '/v2/servicerequest'),
  then: {
    200: (_, dispatch, { title, description, raisedForId, images, listedBefore }) =>
      dispatch(
        kept({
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
      ),
    other: failWith('Error creating service request'),
  },
  mock: mockResponse.createServiceRequest,
})
