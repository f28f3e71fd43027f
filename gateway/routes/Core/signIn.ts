/*
 * Signs users in by password, by refresh token or through a provider, and migrates old accounts.
 * The token route refuses an old account until the migrate route has cleared isOldAccount. Users
 * of a provider take another path: the context route names the provider and its sign-in page,
 * userregioncode stores where to return to, and identity/token gives out tokens once isApproved is
 * set on the user.
 */
import { europe } from '@/modules/Core/mockResponse/contracts'
import { geographies } from '@/modules/Core/mockResponse/geographies'
import { appSettings } from '../../apis.ts'
import { Fault } from '../../Fault.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import { createTokens, redeemRefreshToken } from '../../tokens.ts'
import { findUser, type World } from '../../world.ts'

/**
 * A user with a provider is not found here even if the password matches, because such users sign
 * in over there.
 */
const findByPassword = (world: World, username: string, password: string) => {
  const user = findUser(world, username)
  return user?.password === password && !user.provider ? user : undefined
}

/**
 * canParse has to come first, since new URL throws on text that is no URL. The hostname leaves out
 * the port, so the app may run on any port.
 */
const isCallbackOf = (world: World, url: string) =>
  URL.canParse(url) &&
  /^https?:$/.test(new URL(url).protocol) &&
  new URL(url).hostname === world.name

export const routes = [
  route('GET /v2/geolocations', { answer: () => geographies }),

  route('POST /v2/oauth/token', {
    isForm: true,
    withoutKey: true,
    body: {
      client_id: String,
      grant_type: String,
      'username?': String,
      'password?': String,
      'scope?': String,
      'refresh_token?': String,
    },
    answer: ({ world, body }) => {
      const { grant_type, username = '', password = '', scope, refresh_token = '' } = body
      if (body.client_id !== appSettings.CLIENT_ID) throw new Fault('Unknown client_id')
      // Only the password grant must name the scope; a refresh may leave it out.
      if (grant_type === 'password' && scope !== 'offline_access') throw new Fault('Unknown scope')
      const user =
        grant_type === 'refresh_token'
          ? redeemRefreshToken(world, refresh_token)
          : findByPassword(world, username, password)
      // An old account gets the same answer as wrong credentials.
      if (!user || user.isOldAccount) return reply(400, { error: 'invalid_grant' })
      return createTokens(world, user)
    },
  }),

  route('POST /v1/user/migrate', {
    api: 'food',
    body: { email: String, password: String, 'newPassword?': String, 'languageId?': String },
    answer: ({ world, body }) => {
      const user = findByPassword(world, body.email, body.password)
      // An account that has already moved ends here too, so a second migration answers
      // InvalidCredentials.
      if (!user?.isOldAccount) {
        return { status: 'InvalidCredentials', firstName: '', lastName: '' }
      }
      const { firstName, lastName } = user.context
      const password = body.newPassword ?? body.password
      // The check is on the password that will be kept: without a newPassword, the current one
      // needs 8 characters itself. Nothing has changed yet at this point, so the client can call
      // again with a longer one.
      if (password.length < 8) {
        return { status: 'PasswordToWeek', firstName, lastName }
      }
      Object.assign(user, { password, isOldAccount: false })
      return { status: 'UserMigrated', firstName, lastName }
    },
  }),

  route('GET /v2/identity/context', {
    query: { username: String },
    answer: ({ world, query, url }) => {
      const provider = findUser(world, query.username)?.provider
      // An unknown name and a user without a provider get the same nulls.
      if (!provider) return { client: null, type: null, provider: null, tokenUrlV2: null }
      const tokenUrlV2 = `${url.origin}/idp/sign-in?client=${europe.id}`
      return { client: europe.name, type: 'SAML', provider, tokenUrlV2 }
    },
  }),

  route('POST /v2/identity/userregioncode', {
    body: { username: String, regionCode: String, callbackUrl: String, 'isMobile?': Boolean },
    answer: ({ world, body }) => {
      const user = findUser(world, body.username)
      if (!user) return reply(404)
      if (!isCallbackOf(world, body.callbackUrl)) throw new Fault('callbackUrl is not this app’s')
      user.callback = { url: body.callbackUrl, isMobile: body.isMobile ?? false }
      return {}
    },
  }),

  route('POST /v2/identity/token', {
    body: { type: String, username: String },
    answer: ({ world, body }) => {
      const user = findUser(world, body.username)
      if (!user?.isApproved) return reply(401, { Message: 'Nobody has signed in at the provider.' })
      // Uses up the approval, so that each one yields tokens only once.
      user.isApproved = false
      return createTokens(world, user)
    },
  }),
]
