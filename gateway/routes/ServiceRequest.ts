/*
 * Plays the service desk: users list, read, send and comment on requests, and look up the places,
 * contacts and choices that go into one. The requests live in `user.requests`, filled on first
 * use, and the files sent along go to `user.uploads`. Reading and commenting go through
 * `getListed`, which hides requests whose `createdOn` is still ahead of the world's clock, while
 * sending writes to the full list.
 */
import { sites } from '@/modules/Core/mockResponse/sites'
import { contacts, requestTypes, templates } from '@/modules/ServiceRequest/mockResponse/choices'
import { getPlaces } from '@/modules/ServiceRequest/mockResponse/places'
import {
  createRequests,
  describePlace,
  type StoredRequest,
  toDetails,
  toListEntry,
} from '@/modules/ServiceRequest/mockResponse/requests'
import { joinSite } from '../joinSite.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import type { User } from '../users.ts'
import { getNow, type World } from '../world.ts'

declare module '../users.ts' {
  interface User {
    /** Newest first. One that was just sent is listed some seconds later. */
    requests?: StoredRequest[]
  }
}

/**
 * Added to `createdOn` when a request is sent, so that `getListed` holds it back. As `toTime`
 * drops the milliseconds, the wait is between three and four seconds: sent at 10.7 s, a request is
 * stamped 14 s and appears after 3.3 s.
 */
const secondsUntilListed = 4
const upload = { fileName: String, content: String }

/**
 * The Z has to go back on after the cut: without it `Date.parse` would read the text as local time
 * and not as UTC.
 */
const toTime = (milliseconds: number) => `${new Date(milliseconds).toISOString().slice(0, 19)}Z`

/**
 * Hands out the stored array itself, so what a caller adds to it stays with the user.
 */
const getRequests = (user: User) => {
  user.requests ??= createRequests()
  return user.requests
}

/**
 * The array is new, but the requests in it are the stored ones, which is why the update route can
 * change what it finds here.
 */
const getListed = (world: World, user: User) =>
  getRequests(user).filter(({ createdOn }) => Date.parse(createdOn) <= getNow(world))

/**
 * `atob` gives one character per byte, so the length of its result is the file size in bytes; it
 * throws on text that is not Base64. The content stays in `user.uploads`, and the caller gets just
 * the ids and names to refer to it.
 */
const keepFiles = (user: User, files: { fileName: string; content: string }[]) => {
  const kept = files.map(file => ({
    ...file,
    id: crypto.randomUUID(),
    fileSize: String(atob(file.content).length),
    mimeType: 'application/octet-stream',
  }))
  user.uploads = [...(user.uploads ?? []), ...kept]
  return kept.map(({ id, fileName }) => ({ id, fileName }))
}

export const routes = [
  route('GET /v2/servicerequest/list', {
    token: true,
    answer: ({ world, user }) => ({ serviceRequests: getListed(world, user).map(toListEntry) }),
  }),

  route('GET /v2/servicerequest', {
    token: true,
    query: { id: String, 'emailId?': /@/ },
    answer: ({ world, user, query }) => {
      const request = getListed(world, user).find(({ id }) => id === query.id)
      return request ? { serviceRequest: toDetails(request) } : reply(404)
    },
  }),

  route('POST /v2/servicerequest', {
    token: true,
    body: {
      siteId: String,
      'locationId?': String,
      title: String,
      description: String,
      'templateId?': String,
      'raisedForId?': String,
      'buildingText?': String,
      'roomText?': String,
      images: [upload],
      'requestTypeId?': String,
    },
    answer: ({ world, user, body }) => {
      const site = sites.find(({ id }) => id === body.siteId)
      const place = getPlaces(body.siteId).find(({ id }) => id === body.locationId)
      // A place is optional, but one that is named must belong to the site.
      if (!site || (body.locationId && !place)) return reply(400)
      // An unknown `raisedForId` is no error: `raisedFor` then stays undefined.
      const affected = contacts.find(({ contactid }) => contactid === body.raisedForId)
      const requests = getRequests(user)
      const toTypedPlace = (level: number, name?: string) =>
        name ? { id: '', name, level } : undefined
      // The reference number counts the requests before this one is added: with 3 in the list it
      // begins with SR-50003. What `describePlace` returns comes after the typed building and
      // room, so it wins where the keys are the same. `keepFiles` runs before the list changes, so
      // a file that can't be decoded leaves no request behind.
      requests.unshift({
        id: crypto.randomUUID(),
        referenceNumber: `SR-${50_000 + requests.length}-${Date.now().toString(36).slice(-6).toUpperCase()}`,
        title: `Mobile - ${body.title}`,
        displayTitle: body.title,
        description: body.description,
        status: 'Pending',
        createdOn: toTime(getNow(world) + secondsUntilListed * 1000),
        modifiedOn: '0001-01-01T00:00:00',
        isFeedbackSubmitted: false,
        messages: [],
        images: keepFiles(user, body.images),
        raisedFor: affected && {
          contactId: affected.contactid,
          firstName: affected.firstname,
          lastName: affected.lastname,
        },
        building: toTypedPlace(1, body.buildingText),
        room: toTypedPlace(4, body.roomText),
        ...describePlace(place),
        site: { id: site.id, name: site.name },
      })
      return reply(200)
    },
  }),

  route('POST /v2/servicerequest/update', {
    token: true,
    body: { serviceRequestId: String, comments: String, images: [upload] },
    answer: ({ world, user, body }) => {
      // A request that was just sent gets a 404 here, like an unknown id, until it is listed.
      const request = getListed(world, user).find(({ id }) => id === body.serviceRequestId)
      if (!request) return reply(404)
      request.modifiedOn = toTime(getNow(world))
      request.messages.push({
        description: body.comments,
        createdBy: `${user.context.firstName} ${user.context.lastName}`,
        createdOn: request.modifiedOn,
        isCreatedByUser: true,
        attachments: keepFiles(user, body.images),
      })
      return reply(200)
    },
  }),

  route('GET /v3/servicerequest/locationsearch', {
    token: true,
    query: { siteId: String, 'locationtext?': String, top: String },
    answer: ({ query }) => {
      const text = query.locationtext?.trim().toLowerCase() ?? ''
      // The cut comes after the filter, so `top` counts matches. A `top` that is no number becomes
      // NaN, which yields an empty list.
      return getPlaces(query.siteId)
        .filter(({ title }) => title.toLowerCase().includes(text))
        .slice(0, Number(query.top))
    },
  }),

  route('GET /v2/servicerequest/validateqrcode', {
    token: true,
    query: { siteId: String, locationId: String },
    answer: ({ user, query }) => {
      const site = sites.find(({ id }) => id === query.siteId)
      const isKnown = getPlaces(query.siteId).some(({ id }) => id === query.locationId)
      if (!site || !isKnown) return reply(400)
      // The user joins only after both ids have been found, and `user.context` is read after that.
      joinSite(user, site)
      return user.context
    },
  }),

  route('GET /v2/servicerequest/templates', {
    token: true,
    query: { siteId: String, assetTypeId: String },
    answer: () => templates,
  }),

  route('GET /v2/servicerequest/contacts', {
    token: true,
    query: { 'search?': String, pageSize: String },
    answer: ({ query }) => {
      const text = query.search?.trim().toLowerCase() ?? ''
      const isFound = ({ firstname, lastname }: (typeof contacts)[number]) =>
        `${firstname} ${lastname}`.toLowerCase().includes(text)
      return { data: contacts.filter(isFound).slice(0, Number(query.pageSize)) }
    },
  }),

  route('GET /v2/servicerequest/requesttypes', {
    token: true,
    query: { siteId: String },
    answer: () => ({ serviceRequestTypes: requestTypes }),
  }),

  route('GET /v2/servicerequest/sites', {
    token: true,
    answer: ({ user }) => ({ sites: sites.filter(({ id }) => user.siteIds.includes(id)) }),
  }),
]
