/**
 * Holds two string values and, under one name, their union type.
 */
export const HistoricalOrderType = {
  CurrentAndFuture: 'CurrentAndFuture',
  Past: 'Past',
} as const
export type HistoricalOrderType = (typeof HistoricalOrderType)[keyof typeof HistoricalOrderType]
