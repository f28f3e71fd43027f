/*
 * Looks up a username before the sign-in, hence without an access token, and puts what it finds
 * into the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { IdentityContext } from '../types/Identity'

/** How somebody signs in: with a password, or at their organisation. */
export const getIdentityContext = createApiAction<{ username: string }, IdentityContext>({
  argConfig: { username: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/identity/context'),
  releaseAction: { type: 'IDENTITY_CONTEXT_FETCHED' },
  answer: IdentityContext,
  then: {
    // `tokenUrlV2` goes by the name of `tokenUrl` from here on. The release action has the same
    // type but no `identityContext`, so whoever handles it must expect both shapes.
    200: ({ client, type, provider, tokenUrlV2: tokenUrl }, dispatch) => {
      const identityContext = { client, type, provider, tokenUrl }
      dispatch({ type: 'IDENTITY_CONTEXT_FETCHED', identityContext })
    },
    other: failWith('Error fetching identity context'),
  },
  mock: mockResponse.getIdentityContext,
  withAccessToken: false,
})
