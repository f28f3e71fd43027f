import { boolean, check, fallback, type InferOutput, object, pipe, record, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'
import { textOrNumber } from '@/helpers/answers/textOrNumber'

/** Something that the guest can have done, such as to check out. */
const AnyAction = object({
  /** Its name, and the key of its text. */
  type: string(),
  isActive: fallback(boolean(), true),
  /** The key of what is said before it is done, if anything is. */
  msgCode: text,
  msgParams: fallback(record(string(), textOrNumber), {}),
  /** The address is a page to be opened; any other is called. */
  isUserRedirected: fallback(boolean(), false),
  /** "{stayId}" stands for the stay's id. */
  url: text,
})
/** Without an address it can only say why it can't be done. */
const StayAction = pipe(
  AnyAction,
  check(({ url, isActive }) => url !== '' || !isActive),
)
export type StayAction = InferOutput<typeof StayAction>

const summary = {
  id: string(),
  reservationNumber: text,
  siteName: text,
  /** The site's own time. */
  arrivalDateLocal: moment,
  departureDateLocal: moment,
  /** One of `STAY_STATUS`. */
  status: text,
}

export const StaysAnswer = object({ stays: listOf(object(summary)) })
export type StaysAnswer = InferOutput<typeof StaysAnswer>

/** A stay with its details, or as much of it as the list tells. */
export const StayItem = object({
  ...summary,
  room: maybe(string()),
  /** Missing as long as only the list has told of the stay. */
  action: maybe(listOf(StayAction)),
  customProperties: maybe(record(string(), textOrNumber)),
})
export type StayItem = InferOutput<typeof StayItem>

export const StayDetailsAnswer = object({
  ...StayItem.entries,
  action: fallback(listOf(StayAction), []),
})
export type StayDetailsAnswer = InferOutput<typeof StayDetailsAnswer>
