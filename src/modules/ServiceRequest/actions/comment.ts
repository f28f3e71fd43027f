import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { AttachmentUpload } from '../types/Attachment'
import { kept } from './kept'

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
  then: {
    200: (_, dispatch, { serviceRequestId, comments }) =>
      dispatch(
        kept({
          type: 'COMMENT_SUCCESS',
          serviceRequestId,
          comment: {
            description: comments,
            createdBy: '',
            createdOn: new Date().toISOString(),
            isCreatedByUser: true,
            attachments: [],
          },
        }),
      ),
    other: failWith('Error submitting comment'),
  },
  mock: mockResponse.createComment,
})
