/*
 * Lists the stays of a user, shows one of them and checks it out. The stays are created anew for
 * each call, so a checkout is remembered on the user in `stayStatus`, from which the next call
 * builds them.
 */
import { createStays } from '@/modules/Accomodation/mockResponse/createStays'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import type { User } from '../users.ts'

declare module '../users.ts' {
  interface User {
    /** The status that each stay has got since. */
    stayStatus?: Record<string, string>
  }
}

const getStays = ({ stayStatus }: User) => createStays(stayStatus)

export const routes = [
  route('GET /v3/stays', {
    token: true,
    query: { departureDateOnAfter: String },
    // The dates are compared as strings. The list leaves out the room, the action and the custom
    // properties, which only the single stay has.
    answer: ({ user, query }) => ({
      stays: getStays(user)
        .filter(({ departureDateLocal }) => departureDateLocal >= query.departureDateOnAfter)
        .map(({ room, action, customProperties, ...summary }) => summary),
    }),
  }),

  route('GET /v3/stays/:id', {
    token: true,
    query: { preferredLanguage: String },
    answer: ({ user, path }) => getStays(user).find(({ id }) => id === path.id) ?? reply(404),
  }),

  route('POST /v3/stays/:id/checkout', {
    token: true,
    answer: ({ user, path }) => {
      const stay = getStays(user).find(({ id }) => id === path.id)
      // Covers an unknown stay as well, since its status is undefined.
      if (stay?.status !== 'CheckedIn') return reply(409)
      user.stayStatus = { ...user.stayStatus, [path.id]: 'CheckedOut' }
      return {}
    },
  }),
]
