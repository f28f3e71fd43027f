import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { MockResponse } from '@/helpers/fetch/types'
import { persistLocally } from '../config/persistLocally'
import type { FeedbackAction, ListName } from '../types/FeedbackAction'
import type { FeedbackLists } from '../types/FeedbackLists'

interface ListCall<Answer> {
  name: ListName
  path: string
  toLists: (answer: Answer) => FeedbackLists
  mock: MockResponse<Answer> | false
}

/** Makes the call for one of the lists from which feedback is put together. */
export const createListAction = <Answer>({ name, path, toLists, mock }: ListCall<Answer>) =>
  createApiAction<object, Answer>({
    argConfig: {},
    preRequest: mainApi('GET', path, 'application/json'),
    lockAction: { type: `GET_${name}_TYPES_REQUEST` },
    releaseAction: { type: `GET_${name}_TYPES_FAILURE`, persistLocally },
    then: {
      200: (answer, dispatch) =>
        dispatch<FeedbackAction>({
          type: `GET_${name}_TYPES_SUCCESS`,
          ...toLists(answer),
          persistLocally,
        }),
      other: failWith(`Error getting ${name.toLowerCase()} types`),
    },
    mock,
    withAccessToken: false,
  })
