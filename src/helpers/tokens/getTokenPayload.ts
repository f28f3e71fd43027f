import { decodeJwtPayload } from './decodeJwtPayload'
import type { TokenPayload } from './types'

interface Claims {
  role?: string[]
  ccid?: string
  rsid?: string
}

export const getTokenPayload = (): TokenPayload => {
  const claims = decodeJwtPayload<Claims>(localStorage.getItem('accessToken')) || {}
  return { roles: claims.role, contractId: claims.ccid, registrationSiteId: claims.rsid }
}
