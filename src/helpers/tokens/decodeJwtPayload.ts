import { decodeBase64Text } from '@/helpers/encoding/decodeBase64Text'

/** The claims of a JSON Web Token, unverified: that is the back end's task. */
export const decodeJwtPayload = <Claims extends object>(token?: string | null): Claims | false => {
  if (!token) return false
  const payload = token.split('.')[1]
  if (!payload) throw new Error('Not a JSON Web Token')
  return JSON.parse(decodeBase64Text(payload.replaceAll('-', '+').replaceAll('_', '/')))
}
