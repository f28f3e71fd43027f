import { pipe, string, transform } from 'valibot'
import { completeAddress } from '@/helpers/links/completeAddress'
import { maybe } from './maybe'

/** Where a link leads. */
export const webAddress = maybe(pipe(string(), transform(completeAddress)))
