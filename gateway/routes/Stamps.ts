/*
 * Keeps a stamp card per site for each user: the code of a till adds a stamp, and redeeming
 * empties a full card. A site without a stored count starts at 7, and no scan takes the count
 * beyond `stampsToCollectReward`.
 */
import {
  createCollection,
  stampsToCollectReward,
} from '@/modules/Stamps/mockResponse/createCollection'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'

declare module '../users.ts' {
  interface User {
    /** How many there are on the card of each site. */
    stamps?: Record<string, number>
  }
}

/** What the code at every till says. */
const tillCode = 'COFFEE'

const rules = { api: 'food', token: true } as const

export const routes = [
  route('GET /v1/user/stamps', {
    ...rules,
    query: { siteId: String },
    answer: ({ user, query }) => createCollection(user.stamps?.[query.siteId] ?? 7),
  }),

  route('POST /v1/user/qr-code/submit', {
    ...rules,
    query: { siteId: String, qrCode: String },
    answer: ({ user, query: { siteId, qrCode } }) => {
      if (qrCode !== tillCode) return reply(400, { Message: 'This is no code of a till.' })
      // The `??` falls back to 7 just where no count is stored, so a card that was emptied to 0
      // goes on with 1 and not with 8.
      const stamps = Math.min((user.stamps?.[siteId] ?? 7) + 1, stampsToCollectReward)
      user.stamps = { ...user.stamps, [siteId]: stamps }
      return createCollection(stamps)
    },
  }),

  route('POST /v1/user/stamps/redeem', {
    ...rules,
    query: { siteId: String },
    answer: ({ user, query: { siteId } }) => {
      if (user.stamps?.[siteId] !== stampsToCollectReward) return reply(400)
      user.stamps = { ...user.stamps, [siteId]: 0 }
      return createCollection(0)
    },
  }),
]
