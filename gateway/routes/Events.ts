/*
 * Lists the events of a site, gives the details of one and keeps each user's stars. The stars are
 * not stored on the events but as ids on the user, and withStar merges them into a copy for every
 * answer. Updating preferences changes only that list of ids.
 */
import { PERMISSION_ERRORS } from '@/helpers/errors/permissionErrors'
import { dataCentre } from '@/modules/Core/mockResponse/sites'
import { createCampusEvents } from '@/modules/Events/mockResponse/campusEvents'
import { type StoredEvent, toListedEvent } from '@/modules/Events/mockResponse/createEvent'
import { createOtherEvents } from '@/modules/Events/mockResponse/otherEvents'
import { preferences } from '@/modules/Events/mockResponse/preferences'
import { dateForms } from '../dateForms.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import { storedPictures } from '../storedPictures.ts'
import type { User } from '../users.ts'

declare module '../users.ts' {
  interface User {
    /** The ids of the events with a star. */
    starredEvents?: string[]
  }
}

const { day } = dateForms

const getEvents = () => [...createCampusEvents(), ...createOtherEvents()]
/**
 * Takes the site first and returns a test, so that it fits into filter as well as a check of one
 * event.
 */
const isAt = (siteId: string) => (event: StoredEvent) => event.sites.some(({ id }) => id === siteId)

/**
 * A user who never gave a star has no list, hence the empty default.
 */
const withStar = (event: StoredEvent, { starredEvents = [] }: User) => ({
  ...event,
  isUserInterested: starredEvents.includes(event.id),
})

/** Two generations of the call, which different brands use. */
const detailsRoutes = (['GET /v3/event', 'GET /v4/event'] as const).map(call =>
  route(call, {
    token: true,
    query: { id: String },
    answer: ({ user, query }) => {
      const event = getEvents().find(({ id }) => id === query.id)
      if (!event) return reply(400, { error: { message: 'No such event' } })
      // One match is enough: an event at the data centre is refused even if it takes place at
      // other sites too.
      if (isAt(dataCentre.id)(event)) {
        return reply(403, { error: { code: PERMISSION_ERRORS.SITE_HIDDEN } })
      }
      // The ids of the event's images become whole pictures here. They come in the order of
      // storedPictures, not of event.images, and an id without a stored picture drops out.
      const images = storedPictures.filter(({ id }) => event.images.includes(id))
      return { ...withStar(event, user), images }
    },
  }),
)

export const routes = [
  ...detailsRoutes,

  route('GET /v3/event/list', {
    token: true,
    query: { siteId: String, startDate: day, endDate: day, flushcache: /^(true|false)$/ },
    answer: ({ user, query }) => ({
      events: getEvents()
        .filter(isAt(query.siteId))
        .map(event => toListedEvent(withStar(event, user))),
    }),
  }),

  route('POST /v2/event/updatepreference', {
    token: true,
    body: {
      EventPreferences: [{ eventId: String, isUserInterested: Boolean }],
      siteId: String,
      startDate: day,
      endDate: day,
    },
    answer: ({ user, body }) => {
      // The Set keeps an event from being listed twice and starts empty for a user without stars.
      // Events that the request doesn't mention keep their state; if it names one twice, the last
      // entry wins.
      const starred = new Set(user.starredEvents)
      for (const { eventId, isUserInterested } of body.EventPreferences) {
        if (isUserInterested) starred.add(eventId)
        else starred.delete(eventId)
      }
      user.starredEvents = [...starred]
      return reply(202)
    },
  }),

  route('GET /v2/preferences', { token: true, answer: () => ({ preferences }) }),
]
