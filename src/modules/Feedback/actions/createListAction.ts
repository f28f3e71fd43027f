/*
 * Builds the API calls for the lists of types that feedback refers to. The callers differ in path,
 * schema and name; the name also decides which action a 200 answer becomes.
 */
import type { GenericSchema } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { MockResponse } from '@/helpers/fetch/types'
import type { ListName } from '../types/FeedbackAction'
import type { FeedbackLists } from '../types/FeedbackLists'

interface ListCall<Answer> {
  name: ListName
  path: string
  answer: GenericSchema<unknown, Answer>
  /**
   * Its result is spread into the action, so its keys must be the names that the state uses.
   */
  toLists: (answer: Answer) => FeedbackLists
  mock: MockResponse | false
}

/** Makes the call for one of the lists from which feedback is put together. */
export const createListAction = <Answer>({ name, path, answer, toLists, mock }: ListCall<Answer>) =>
  createApiAction<object, Answer>({
    argConfig: {},
    preRequest: mainApi('GET', path, 'application/json'),
    answer,
    then: {
      // The name `AREA` gives `GET_AREA_TYPES_SUCCESS` here, and `Error getting area types` on
      // failure.
      200: (answer, dispatch) =>
        dispatch({ type: `GET_${name}_TYPES_SUCCESS`, ...toLists(answer) }),
      other: failWith(`Error getting ${name.toLowerCase()} types`),
    },
    mock,
    withAccessToken: false,
  })
