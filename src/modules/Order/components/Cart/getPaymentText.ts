import { PaymentModality } from '../../types/PaymentModality'

const texts = {
  [PaymentModality.FreeOfCharge]: 'confirm',
  [PaymentModality.PayNow]: 'Ref: Pay now',
  [PaymentModality.PayOnPickup]: 'Ref: Pay on pickup',
  [PaymentModality.ChargeToMyDepartment]: 'Ref: Charge to my department',
} as const

/** Names a way to pay, and the button that orders. */
export const getPaymentText = (option: keyof typeof texts) => texts[option]
