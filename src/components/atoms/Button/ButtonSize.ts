/**
 * Names the button sizes; `Button` gives SMALL a class and treats the others alike.
 */
export const ButtonSize = {
  SMALL: 'small',
  MEDIUM: 'medium',
  LARGE: 'large',
} as const

export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize]
