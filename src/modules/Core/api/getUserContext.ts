import { getSiteId } from '@/helpers/core/getSiteId'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { unanswered } from '@/helpers/fetch/unanswered'
import { accountDeletion } from '../actions/deleteAccount'
import { syncLanguage } from '../actions/syncLanguage'
import { mockResponse } from '../mockResponse'
import { UserContext } from '../types/UserContext'
import { returnUserContext } from './returnUserContext'

interface Options {
  /** Becomes the user's language at the back end. */
  currentLanguageCode?: string
  /** Where the user was: what the back end says counts only while the app knows nothing newer. */
  siteId?: string
}

/** The back end may take an account's deletion and carry it out later. */
const longestDeletion = 24 * 60 * 60_000

/** Resolves only when all that depends on the user is there: services, notifications, theme. */
export const getUserContext = createApiAction<Options, UserContext>({
  argConfig: { currentLanguageCode: {}, siteId: {} },
  preRequest: mainApi('GET', '/v2/user/context'),
  answer: UserContext,
  then: {
    200: async (userContext, dispatch, { currentLanguageCode, siteId }) => {
      unanswered.giveUp(accountDeletion, longestDeletion)
      if (siteId && siteId !== getSiteId()) return
      if (!(await dispatch(returnUserContext(userContext)))) return
      await dispatch(syncLanguage(userContext.preferredLanguage, currentLanguageCode))
    },
    other: failWith('Error fetching user context'),
  },
  mock: mockResponse.getUserContext,
})
