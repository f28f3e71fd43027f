/**
 * Lists the values that the field accepts for the `type` attribute of its input; `as const` keeps
 * them as literals, from which the type below is built.
 */
export const InputType = {
  DATE: 'date',
  DATETIMELOCAL: 'datetime-local',
  EMAIL: 'email',
  MONTH: 'month',
  NUMBER: 'number',
  PASSWORD: 'password',
  SEARCH: 'search',
  TEL: 'tel',
  TEXT: 'text',
  TIME: 'time',
  URL: 'url',
  WEEK: 'week',
} as const

export type InputType = (typeof InputType)[keyof typeof InputType]
