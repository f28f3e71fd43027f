/*
 * Creates the tokens of a registered user and a guest once, on loading; both carry the sample
 * user's contract id.
 */
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { userContext } from './userContext'

const createTokens = (role: string) => ({
  access_token: fakeToken(3600, { role: [role], ccid: userContext.contract.id }),
  token_type: 'bearer',
  expires_in: 3600,
  refresh_token: 'canned-refresh-token',
})

export const registeredUserToken = createTokens('Consumer App User')
export const guestToken = createTokens('Guest')
