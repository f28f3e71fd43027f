/** How an order is paid. */
export const PaymentModality = {
  FreeOfCharge: 'FreeOfCharge',
  PayNow: 'PayNow',
  PayOnPickup: 'PayOnPickup',
  ChargeToMyDepartment: 'ChargeToMyDepartment',
} as const
/**
 * The union of the texts above; `OrderCart` checks its `paymentMethod` against the same values.
 */
export type PaymentModality = (typeof PaymentModality)[keyof typeof PaymentModality]
