/** How an order is paid. */
export const PaymentModality = {
  FreeOfCharge: 'FreeOfCharge',
  PayOnPickup: 'PayOnPickup',
  ChargeToMyDepartment: 'ChargeToMyDepartment',
} as const
export type PaymentModality = (typeof PaymentModality)[keyof typeof PaymentModality]
