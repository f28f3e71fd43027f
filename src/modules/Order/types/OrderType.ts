/**
 * Tells two kinds of order apart by texts equal to their keys.
 */
export const OrderType = {
  Normal: 'Normal',
  ConferenceCatering: 'ConferenceCatering',
} as const
export type OrderType = (typeof OrderType)[keyof typeof OrderType]
