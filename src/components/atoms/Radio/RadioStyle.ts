export const RadioStyle = {
  TRANSPARENT: 'TRANSPARENT',
} as const

export type RadioStyle = (typeof RadioStyle)[keyof typeof RadioStyle]
