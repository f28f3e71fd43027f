/**
 * Names the states of the link; Connected is 0 and thus falsy, so compare by value.
 */
export const FitBitConnectMode = { Connected: 0, Disconnected: 1, Error: 2 } as const
export type FitBitConnectMode = (typeof FitBitConnectMode)[keyof typeof FitBitConnectMode]
