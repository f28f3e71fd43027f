import type { TokenResponse } from '@/helpers/tokens/types'
import { userContext } from './userContext'

const encode = (value: object) =>
  btoa(JSON.stringify(value)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')

const createToken = (role: string): TokenResponse => {
  const claims = { exp: 4102444800, role: [role], ccid: userContext.contract?.id }
  return {
    access_token: `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.`,
    refresh_token: 'canned-refresh-token',
  }
}

export const registeredUserToken = createToken('Consumer App User')
export const guestToken = createToken('Guest')
