import { check, pipe, string } from 'valibot'
import { maybe } from './maybe'

/** A point in time, in any form that `Date` reads. The back end writes the year 1 where there is none. */
export const moment = maybe(
  pipe(
    string(),
    check(date => Date.parse(date) > 0),
  ),
)
