/** What has to be asked before a dish can be added or taken away. */
export const CartQuestion = {
  /** The cart belongs to another restaurant, menu, meal, day or site. */
  CLEAR: 'clear',
  /** The dish is there already: more of the same, or another way to have it? */
  CHANGE_OR_ADD: 'change_or_add',
  /** The dish is there in several ways. */
  CHANGE: 'change',
} as const
export type CartQuestion = (typeof CartQuestion)[keyof typeof CartQuestion]
