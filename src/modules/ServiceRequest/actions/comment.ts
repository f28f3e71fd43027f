import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { persistLocally } from '../config/persistLocally'
import { mockResponse } from '../mockResponse'
import type { AttachmentUpload } from '../types/Attachment'

interface Comment {
  serviceRequestId: string
  comments: string
  images: AttachmentUpload[]
}

export const comment = createApiAction<Comment>({
  argConfig: {
    serviceRequestId: { toBody: true },
    comments: { toBody: true },
    images: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/servicerequest/update'),
  lockAction: ({ serviceRequestId }) => ({ type: 'COMMENT_POSTING', serviceRequestId }),
  releaseAction: ({ serviceRequestId }) => ({ type: 'COMMENT_POSTED', serviceRequestId }),
  then: {
    200: (_, dispatch, { serviceRequestId, comments }) =>
      dispatch({
        type: 'COMMENT_SUCCESS',
        serviceRequestId,
        comment: {
          description: comments,
          createdBy: '',
          createdOn: new Date().toISOString(),
          isCreatedByUser: true,
          attachments: [],
        },
        persistLocally,
      }),
    other: failWith('Error submitting comment'),
  },
  mock: mockResponse.createComment,
})
