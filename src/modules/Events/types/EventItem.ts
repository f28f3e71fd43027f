import {
  boolean,
  fallback,
  type InferOutput,
  isoDate,
  object,
  pipe,
  string,
  transform,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'
import { Images } from '@/modules/Core/types/ImagePayload'

const common = {
  id: string(),
  name: text,
  /** What lists call it, where that is not its name. */
  title: text,
  /** Plain text. */
  description: text,
  location: text,
  /** The first day, and the time at which the event begins on each of its days. */
  startDate: moment,
  /** The last day, and the time at which it ends. */
  endDate: moment,
  /** Its days, "2027-02-10": `getOccurrences` knows which they are where the user is. */
  eventDates: fallback(listOf(pipe(string(), isoDate())), []),
  /** The subjects that it is tagged with. */
  preferences: fallback(listOf(object({ id: string(), name: text })), []),
  /** Whether the user has marked it with a star. */
  isUserInterested: fallback(boolean(), false),
}

const withTitle = <Event extends { name: string; title: string }>(event: Event) => ({
  ...event,
  title: event.title || event.name,
})

const listed = {
  ...common,
  /** Ids; the first one is its picture. */
  images: maybe(listOf(string())),
}
const ListedEvent = pipe(object(listed), transform(withTitle))

export const EventsAnswer = object({ events: listOf(ListedEvent) })
export type EventsAnswer = InferOutput<typeof EventsAnswer>

/** Where it is published; empty for everywhere. */
const sites = maybe(listOf(object({ id: string() })))

/** The details bring the images themselves. */
export const EventAnswer = pipe(
  object({ ...common, images: fallback(Images, []), sites }),
  transform(withTitle),
)
export type EventAnswer = InferOutput<typeof EventAnswer>

/** What only its details tell is absent until they have been read. */
export const EventItem = object({ ...listed, sites })
export type EventItem = InferOutput<typeof EventItem>
