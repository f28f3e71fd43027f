import type { FlowOption } from '../types/DynamicFlow'
import type { FeedbackOption } from '../types/FeedbackLists'

/** Makes choices of what the back end lists. */
export const formatResponse = (entries: FeedbackOption[]): FlowOption[] =>
  entries.map(({ id, name, ...data }) => ({ label: name, value: id, data }))
