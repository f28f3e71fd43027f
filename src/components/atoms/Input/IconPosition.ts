/**
 * Names the two sides of a field where an icon can stand; `Input` draws one `InputIcons` for each.
 */
export const IconPosition = {
  LEFT: 'left',
  RIGHT: 'right',
} as const

export type IconPosition = (typeof IconPosition)[keyof typeof IconPosition]
