import { fakeToken } from '@/helpers/tokens/fakeToken'
import type { TokenResponse } from '@/helpers/tokens/types'
import { userContext } from './userContext'

const createTokens = (role: string): TokenResponse => ({
  access_token: fakeToken(3600, { role: [role], ccid: userContext.contract?.id }),
  refresh_token: 'canned-refresh-token',
})

export const registeredUserToken = createTokens('Consumer App User')
export const guestToken = createTokens('Guest')
