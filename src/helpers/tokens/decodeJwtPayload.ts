/** The claims of a JSON Web Token, unverified: only the back end can do that. */
export const decodeJwtPayload = <Claims extends object>(token?: string | null): Claims | false => {
  if (!token) return false
  const base64 = token.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/')
  if (!base64) throw new Error('Not a JSON Web Token')
  const bytes = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0))
  return JSON.parse(new TextDecoder().decode(bytes))
}
