import type { OrderState } from '../types/OrderState'

/** Has the next draft of the cart begin an order of its own. */
export const renewCart = ({ cart, draft, ...others }: OrderState): OrderState =>
  cart ? { ...others, cart: { ...cart, submissionTrackingId: crypto.randomUUID() } } : others
