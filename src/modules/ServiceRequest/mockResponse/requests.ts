/*
 * Makes up the sample requests that the list and the details are answered with. A `Sample` holds
 * only what differs from one request to the next; `complete` adds ids, dates, the place and
 * defaults to make a `StoredRequest`, and `toListEntry` or `toDetails` then picks what each answer
 * tells. Times are written as hours before now and turned into dates when the samples are built,
 * so these are made by functions and not held as constants. Places are found by their ids in the
 * campus tree of `places.ts`.
 */
import { campus } from '@/modules/Core/mockResponse/sites'
import { getPlaces, type Level, type Place } from './places'

interface File {
  id: string
  fileName: string
}

interface Message {
  description: string
  createdBy: string
  isCreatedByUser: boolean
  createdOn: string
  attachments: File[]
}

/** A request as the back end keeps it: the list tells less of it, and so do the details. */
export interface StoredRequest {
  id: string
  referenceNumber: string
  title: string
  displayTitle: string
  description: string
  /**
   * The list passes this on as `currentStatus`, the details as `status`.
   */
  status: string
  createdOn: string
  modifiedOn: string
  isFeedbackSubmitted: boolean
  /**
   * These four are set by `describePlace`, down to the level of the place: a request about a floor
   * has a building and a floor, but no wing or room.
   */
  building?: Level
  floor?: Level
  wing?: Level
  room?: Level
  property?: { id: string; name: string }
  site: { id: string; name: string }
  messages: Message[]
  images: File[]
  raisedFor?: { contactId: string; firstName: string; lastName: string }
}

/**
 * Cuts off the milliseconds and puts the `Z` back: `2027-01-04T12:00:00.700Z` becomes
 * `2027-01-04T12:00:00Z`. As all such texts have one length and are in UTC, comparing them as text
 * puts them in order of time.
 */
const hoursAgo = (hours: number) =>
  `${new Date(Date.now() - hours * 3_600_000).toISOString().slice(0, 19)}Z`

/** What has never changed was changed at this time. */
const never = '0001-01-01T00:00:00'

/**
 * Built once, when the module loads, and for the campus only: the samples can't name a place of
 * another site.
 */
const places = new Map(getPlaces(campus.id).map(place => [place.id, place]))

/**
 * The position is the level less one, so level 3 is `wing`. The names are also the keys of
 * `StoredRequest`.
 */
const levelNames = ['building', 'floor', 'wing', 'room']

/** The place and all that it lies in, as the details name them. */
export const describePlace = (place?: Place) => {
  if (!place) return {}
  const { id, name, level, levelOne, levelTwo, levelThree, property } = place
  // The place itself comes after those above it, with its level as a plain number, so that all
  // four have the same shape.
  const levels = [levelOne, levelTwo, levelThree, { id, name, level: level.level }]
  // Empty slots are left out. For `rivage-c-3-1`, a wing, `levelThree` is null and the result has
  // `building`, `floor` and `wing`.
  const described = levels.flatMap(found => (found ? [[levelNames[found.level - 1], found]] : []))
  return { ...Object.fromEntries(described), property }
}

/**
 * Makes one message of a conversation. `hours` counts back from now, like `created`, and should
 * lie between the request's `created` and the present. A file's id is its name without the ending:
 * `black-screen.jpg` gets `black-screen`.
 */
const from = (
  createdBy: string,
  hours: number,
  description: string,
  files: string[] = [],
): Message => ({
  createdBy,
  createdOn: hoursAgo(hours),
  description,
  isCreatedByUser: createdBy === 'Amélie Fournier',
  attachments: files.map(fileName => ({ id: fileName.replace(/\.\w+$/, ''), fileName })),
})

const desk = 'Redavo Service Desk'
/**
 * Has to be the very name that `from` compares with, or the user's own messages would count as
 * somebody else's.
 */
const user = 'Amélie Fournier'

/**
 * What is written by hand for a request. The optional fields taken from `StoredRequest` get their
 * defaults in `complete`.
 */
interface Sample
  extends Pick<StoredRequest, 'displayTitle' | 'description' | 'status'>,
    Partial<Pick<StoredRequest, 'isFeedbackSubmitted' | 'messages' | 'raisedFor'>> {
  /** Hours since it was made, and since it changed last. */
  created: number
  /**
   * Left out if nothing has changed since it was made; `complete` then writes `never`.
   */
  modified?: number
  /**
   * An id from `getPlaces` for the campus. With an unknown one the request would have no building,
   * floor or property.
   */
  place: string
  photo?: string
}

/**
 * Stands apart from the other samples because it is used twice: as the first of the list, and
 * alone for the details.
 */
const createBrokenLight = (): Sample => ({
  displayTitle: 'Corridor light flickers',
  description:
    'The third lamp from the lift goes on and off all day.\nIt is right in front of two desks, so it would be great to have it changed soon.',
  status: 'In Progress',
  created: 3,
  modified: 1,
  place: 'rivage-c-3-0-0',
  photo: 'corridor-light.jpg',
  messages: [
    from(desk, 2.5, 'Thank you, the photo helps. Karim will bring a new tube this afternoon.'),
    from(user, 2.2, 'Great! We have a meeting here from two to three. Could he come after that?'),
    from(desk, 1, 'Of course. He will be there at a quarter past three.'),
  ],
})

/**
 * The position decides id and reference number, so new samples are best added at the end; the list
 * is sorted by date later anyway. Some texts hold HTML entities such as `&amp;` and `&#39;`, which
 * whoever shows them has to decode.
 */
const samples = (): Sample[] => [
  createBrokenLight(),
  {
    displayTitle: 'No coffee: machine shows error 12',
    description: 'Switched it off and on again. It heats up, grinds, and stops.',
    status: 'Pending',
    created: 5,
    place: 'rivage-c-3-0-1',
    photo: 'coffee-machine.jpg',
  },
  {
    displayTitle: 'Screen in Garonne stays black',
    description: 'Laptop &amp; cable work in the room next door.',
    status: 'In Progress',
    created: 27,
    modified: 4,
    place: 'rivage-b-2-1-4',
    messages: [
      from(desk, 26, 'Thank you. What colour is the light below the screen?'),
      from(user, 25.5, 'Orange, and it doesn&#39;t blink.', ['black-screen.jpg']),
      from(desk, 25, 'It is the power supply. The new one arrives tomorrow before noon.'),
      from(desk, 4, 'The part is here. Is the room free at any time today?'),
    ],
  },
  {
    displayTitle: 'Two more chairs for our office',
    description: 'Two colleagues join us next month. The same model as the others, please.',
    status: 'On Hold',
    created: 75,
    modified: 50,
    place: 'rivage-c-3-1-7',
    messages: [from(desk, 50, 'Ordered. They are delivered in about two weeks.')],
  },
  {
    displayTitle: 'Bicycle gate beeps but stays shut',
    description: 'Since this morning, with every badge. We all walk round by the car park.',
    status: 'Completed',
    created: 98,
    modified: 72,
    place: 'rivage-a-0',
    messages: [
      from(desk, 97, 'Thank you. The gate stays open today, with somebody beside it.'),
      from(desk, 72, 'The reader has been replaced. Please tell us if your badge is refused.'),
    ],
  },
  {
    displayTitle: 'Tap in the kitchen drips',
    description: 'The left one. About a cup in an hour.',
    status: 'Completed',
    created: 170,
    modified: 146,
    place: 'rivage-c-3-0-1',
    photo: 'dripping-tap.jpg',
    messages: [from(desk, 146, 'New washer, no more drops.')],
  },
  {
    displayTitle: 'Standing desk for Salma',
    description: 'Her doctor recommends one. The form is with Human Resources.',
    status: 'Completed',
    created: 320,
    modified: 200,
    place: 'rivage-c-3-1-6',
    raisedFor: { contactId: 'contact-salma', firstName: 'Salma', lastName: 'Haddad' },
    isFeedbackSubmitted: true,
    messages: [
      from(desk, 300, 'We have one in stock. Would Thursday at nine suit her?'),
      from(user, 299, 'Yes, she is looking forward to it.'),
      from(desk, 200, 'It is in place. The buttons on the right remember three heights.'),
    ],
  },
  {
    displayTitle: 'Wasps under the terrace roof',
    description: 'A nest the size of a fist, above the second table.',
    status: 'Completed',
    created: 390,
    modified: 388,
    place: 'rivage-d-0',
    isFeedbackSubmitted: true,
  },
  {
    displayTitle: 'Parcel for Building C at the wrong desk',
    description: 'Found it myself, it was behind the door.',
    status: 'Cancelled',
    created: 460,
    modified: 459,
    place: 'rivage-c-0',
  },
  {
    displayTitle: 'Recycling bins for the summer party',
    description: 'Four of each colour, from Thursday noon until Friday morning.',
    status: 'Received',
    created: 29,
    place: 'rivage-d-0',
  },
  {
    displayTitle: 'Too warm in the afternoon',
    description: 'From two o&#39;clock on we have 27 degrees, with the blinds down.',
    status: 'Completed',
    created: 700,
    modified: 650,
    place: 'rivage-c-3-1',
    messages: [from(desk, 650, 'The cooling now starts an hour earlier for your wing.')],
  },
  {
    displayTitle: 'Name plate for the new team',
    description: '“Customer research”, on both doors.',
    status: 'Completed',
    created: 1100,
    modified: 1000,
    place: 'rivage-c-3-1-8',
    isFeedbackSubmitted: true,
  },
]

/**
 * Both parts fall as the index grows, so no two samples share a number: index 0 begins with
 * `SR-48213`, index 1 with `SR-48076`.
 */
const toReference = (index: number) =>
  `SR-${48213 - index * 137}-${(1_789_234_567 - index * 98_765_432).toString(36).toUpperCase().slice(0, 6)}`

/**
 * The order of the spreads matters: the defaults for `messages` and `isFeedbackSubmitted` come
 * first, and `request` comes last, so that a sample which has them wins. `created`, `modified`,
 * `place` and `photo` are taken out beforehand and don't reach the result. Without an index the
 * request is number 0, with the id `request-1`.
 */
const complete = (
  { created, modified, place, photo, ...request }: Sample,
  index = 0,
): StoredRequest => ({
  messages: [],
  isFeedbackSubmitted: false,
  id: `request-${index + 1}`,
  referenceNumber: toReference(index),
  title: `Mobile - ${request.displayTitle}`,
  createdOn: hoursAgo(created),
  modifiedOn: modified ? hoursAgo(modified) : never,
  images: photo ? [{ id: photo.replace(/\.\w+$/, ''), fileName: photo }] : [],
  ...describePlace(places.get(place)),
  site: { id: campus.id, name: campus.name },
  ...request,
})

/** Made anew each time, so that the dates are always near. */
export const createRequests = () =>
  samples()
    .map(complete)
    .sort((a, b) => b.createdOn.localeCompare(a.createdOn))

/**
 * Takes index 0, as the light has in `samples`, so id and reference number agree with its entry in
 * the list.
 */
export const createRequest = () => complete(createBrokenLight())

/** What the list tells of a request. */
export const toListEntry = (request: StoredRequest) => ({
  id: request.id,
  referenceNumber: request.referenceNumber,
  title: request.title,
  displayTitle: request.displayTitle,
  currentStatus: request.status,
  createdOn: request.createdOn,
  modifiedOn: request.modifiedOn,
  isFeedbackSubmitted: request.isFeedbackSubmitted,
  isComplaintSubmitted: false,
  building: request.building,
  floor: request.floor,
})

/**
 * Leaves out `id` and `isFeedbackSubmitted`; whoever reads the details has to know from the call
 * which request they belong to.
 */
export const toDetails = ({ id, isFeedbackSubmitted, ...details }: StoredRequest) => details
