/*
 * Decodes the stored access token afresh on each call; when it yields no claims, roles is an empty
 * list and both ids are undefined.
 */
import { decodeJwtPayload } from './decodeJwtPayload'
import type { TokenPayload } from './types'

interface Claims {
  /** A single one comes without a list. */
  role?: string | string[]
  ccid?: string
  rsid?: string
}

export const getTokenPayload = (): TokenPayload => {
  const claims = decodeJwtPayload<Claims>(localStorage.getItem('accessToken')) || {}
  return {
    roles: [claims.role ?? []].flat(),
    contractId: claims.ccid,
    registrationSiteId: claims.rsid,
  }
}
