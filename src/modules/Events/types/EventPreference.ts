import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

/** A subject with which events can be tagged. */
const EventPreference = object({
  id: string(),
  name: text,
  /** The name of its group. */
  type: text,
})
export type EventPreference = InferOutput<typeof EventPreference>

export const PreferencesAnswer = object({ preferences: listOf(EventPreference) })
export type PreferencesAnswer = InferOutput<typeof PreferencesAnswer>
