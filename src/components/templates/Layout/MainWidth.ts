/** One column, or two with the space between them. */
export const MainWidth = { NARROW: 1, WIDE: 2 } as const
export type MainWidth = (typeof MainWidth)[keyof typeof MainWidth]
