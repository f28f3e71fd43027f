/*
 * Describes what can be read back of the shared slice. `readSlice` drops answers kept under
 * another version, but reads the user's own, here the language, under any.
 */
import { boolean, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { Geography, type SharedState } from './sharedReducer'

export const sharedFields: KeptFields<SharedState> = {
  answers: {
    geographies: object({ list: listOf(Geography), defaultGeoCode: maybe(string()) }),
  },
  own: {
    language: object({ currentLanguageCode: string(), isUserSelected: maybe(boolean()) }),
  },
}
