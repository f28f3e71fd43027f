/*
 * Asks the back end to delete the user's account and takes a deletion done at once and one still
 * to come alike as success.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

const succeed = () => {}

/**
 * `logout` looks for this same string in `unanswered`, so both must go on using the constant.
 */
export const accountDeletion = 'deletion'

/** Status 200 means that the account is gone, 202 and 204 that it will be. */
export const deleteAccount = createApiAction<object>({
  argConfig: {},
  preRequest: mainApi('DELETE', '/v2/user/deleteuser'),
  then: {
    200: succeed,
    202: succeed,
    204: succeed,
    other: failWith('Error account deletion'),
  },
  deed: () => accountDeletion,
  mock: mockResponse.deleteAccount,
})
