/*
 * Reads and changes what belongs to the user: context, theme, preferences, password and the
 * account itself. Changes go straight into the user object, so the next GET of the context shows
 * them. The two routes for push notifications answer 201 and store nothing.
 */
import { getPreferredLanguage } from '@/modules/Core/mockResponse/preferredLanguage'
import { harbourTheme, riverTheme } from '@/modules/Core/mockResponse/themes'
import { getPlaces } from '@/modules/ServiceRequest/mockResponse/places'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

const themes = [harbourTheme, riverTheme]

export const routes = [
  route('GET /v2/user/context', { token: true, answer: ({ user }) => user.context }),

  route('POST /v2/user/context', {
    token: true,
    body: {
      'mobile?': String,
      'preferredLanguageCode?': String,
      'preferredLocationId?': String,
    },
    answer: ({ user: { context }, body }) => {
      const { mobile, preferredLanguageCode, preferredLocationId } = body
      // The comparison with undefined lets an empty text clear the number, whereas an empty
      // language or location below counts as not sent.
      if (mobile !== undefined) context.mobile = mobile
      if (preferredLanguageCode) {
        context.preferredLanguage = getPreferredLanguage(preferredLanguageCode)
      }
      if (preferredLocationId) {
        const { site } = context
        // The place must belong to the user's current site. Without a site or a match, the
        // preferred location stays as it was.
        const place = getPlaces(site?.id ?? '').find(({ id }) => id === preferredLocationId)
        if (!site || !place) return reply(400)
        const { id, name, title } = place
        // Picks single fields, so that whatever else a place carries stays out of the context.
        context.preferredLocation = { id, name, title, site: { id: site.id, name: site.name } }
      }
      return reply(202)
    },
  }),

  route('GET /v2/user/theme', {
    token: true,
    // Answers 204 both for a user without a theme and for a theme id that is not in the list.
    answer: ({ user }) => themes.find(({ id }) => id === user.context.theme?.id) ?? reply(204),
  }),

  route('POST /v2/user/communicationpreferenceslite', {
    token: true,
    body: { 'allowContent?': String, 'allowOffers?': String },
    answer: ({ user, body }) => {
      // The values stay the strings they arrive as and land on the context under the same names.
      Object.assign(user.context, body)
      return reply(202)
    },
  }),

  route('POST /v2/user/password', {
    token: true,
    body: { password: String, 'old_password?': String },
    answer: ({ user, body }) => {
      if (body.old_password !== undefined && body.old_password !== user.password) {
        return reply(400, { Detail: 'Old Password is not valid' })
      }
      user.password = body.password
      return reply(204)
    },
  }),

  route('DELETE /v2/user/deleteuser', {
    token: true,
    answer: ({ world, user }) => {
      // indexOf looks for the very same object, so user must be the entry of world.users and no
      // copy: at -1, splice would remove the last user instead.
      world.users.splice(world.users.indexOf(user), 1)
      return {}
    },
  }),

  route('POST /v2/pushnotifications/register', {
    token: true,
    headers: { contactId: String },
    body: { pushChannel: String, platform: String, installationId: String, appId: String },
    answer: () => reply(201),
  }),

  route('DELETE /v2/pushnotifications/unregister', {
    token: true,
    body: { installationId: String, appId: String },
    answer: () => reply(201),
  }),
]
