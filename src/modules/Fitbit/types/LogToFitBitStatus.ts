/** How the last dish fared on its way to the food log. */
export const LogToFitBitStatus = { Success: 1, Error: 2, Pending: 3 } as const
export type LogToFitBitStatus = (typeof LogToFitBitStatus)[keyof typeof LogToFitBitStatus]
