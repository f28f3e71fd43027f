/** How a question is answered, as the back end numbers it. */
export const QUESTION_TYPES = {
  SHORT_ANSWER: 1,
  LONG_ANSWER: 2,
  SINGLE_CHOICE: 4,
  MULTIPLE_CHOICES: 5,
  RATING: 9,
} as const

export type QUESTION_TYPES = (typeof QUESTION_TYPES)[keyof typeof QUESTION_TYPES]
