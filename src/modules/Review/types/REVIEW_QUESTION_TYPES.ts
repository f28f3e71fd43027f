/** The kinds of question that can be answered here. The back end has more: those are only read. */
export const REVIEW_QUESTION_TYPES = {
  STARS: 'Emoji',
  SLIDER: 'CountableSlider',
  TEXT: 'FullText',
} as const
