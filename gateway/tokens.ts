import { createHmac, randomUUID } from 'node:crypto'
import type { User } from './users.ts'
import { getNow, type World } from './world.ts'

interface Claims {
  /** The contact id, which outlives a change of the e-mail address. */
  sub: string
  /** In seconds. Refresh tokens have none. */
  exp?: number
  role?: string[]
  ccid?: string
  rsid?: string
  jti: string
}

/**
 * A refresh token works once, and for this long again: for the answer that got lost on the way,
 * the page that was reloaded meanwhile and the second window.
 */
const graceInMs = 30_000

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

// The secret stays the same, so that a restart signs no developer out.
const getSignature = (text: string) =>
  createHmac('sha256', 'stand-in').update(text).digest('base64url')

const sign = (claims: Claims) => {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`
  return `${text}.${getSignature(text)}`
}

const readClaims = (token: string): Claims | undefined => {
  const end = token.lastIndexOf('.')
  const text = token.slice(0, end)
  if (token.slice(end + 1) !== getSignature(text)) return undefined
  return JSON.parse(Buffer.from(text.split('.')[1] ?? '', 'base64url').toString())
}

const findOwner = ({ users }: World, { sub }: Claims) =>
  users.find(({ context }) => context.contactId === sub)

export const createTokens = (world: World, { context, role }: User) => {
  const sub = context.contactId
  return {
    access_token: sign({
      sub,
      exp: Math.floor(getNow(world) / 1000) + world.tokenLifetime,
      role: [role],
      ccid: context.contract?.id,
      rsid: context.site?.id,
      jti: randomUUID(),
    }),
    token_type: 'bearer',
    expires_in: world.tokenLifetime,
    refresh_token: sign({ sub, jti: randomUUID() }),
  }
}

export const readAccessToken = (world: World, token: string) => {
  const claims = readClaims(token)
  const isValid = claims?.exp !== undefined && claims.exp * 1000 > getNow(world)
  return isValid ? findOwner(world, claims) : undefined
}

export const redeemRefreshToken = (world: World, token: string) => {
  const claims = readClaims(token)
  if (!claims || claims.exp !== undefined) return undefined
  const usedAt = world.refreshedAt.get(claims.jti) ?? getNow(world)
  world.refreshedAt.set(claims.jti, usedAt)
  return getNow(world) - usedAt <= graceInMs ? findOwner(world, claims) : undefined
}
