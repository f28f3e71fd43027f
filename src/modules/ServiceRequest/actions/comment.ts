/*
 * Posts a comment on a service request and, on a 200, adds it to the conversation from what was
 * sent, as the answer itself is not read. Around the call, `noteSent` marks the draft with
 * `sentAfter` and takes the mark away again.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { AppAction } from '@/helpers/store/types'
import { mockResponse } from '../mockResponse'
import type { AttachmentUpload } from '../types/Attachment'

interface Comment {
  serviceRequestId: string
  comments: string
  images: AttachmentUpload[]
  /** Counts the equal ones that are there already. */
  sentAfter: number
}

/** Says whether a draft has left; it outlives a reload, which takes the answer with it. */
export const noteSent = (serviceRequestId: string, sentAfter?: number): AppAction => ({
  type: 'FOLLOW_UP_CHANGED',
  serviceRequestId,
  changes: { sentAfter },
})

export const comment = createApiAction<Comment>({
  argConfig: {
    serviceRequestId: { toBody: true },
    comments: { toBody: true },
    images: { toBody: true },
    sentAfter: {},
  },
  preRequest: mainApi('POST', '/v2/servicerequest/update'),
  lockAction: ({ serviceRequestId, sentAfter }) => noteSent(serviceRequestId, sentAfter),
  // Without a count, `sentAfter` becomes undefined, which is how `reopenComment` recognises a
  // draft that may be sent again.
  releaseAction: ({ serviceRequestId }) => noteSent(serviceRequestId),
  then: {
    // The entry is made on the device: its time is the device's clock, its author is blank, and
    // images that were sent are not listed in it.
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
      }),
    other: failWith('Error submitting comment'),
  },
  mock: mockResponse.createComment,
})
