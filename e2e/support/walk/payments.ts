import type { OrderState, OrderStatus } from '../../../gateway/orderStatus.ts'
import type { GatewayClient } from '../createGatewayClient.ts'
import type { Random } from './createRandom.ts'

/** What there is to do where one pays online, and on the way back. */
export const paymentControls = [/^(Pay|Use a card that is refused|Cancel|Go back|Continue)$/]

const openStatuses: (OrderStatus | undefined)[] = [
  undefined,
  'Pending Payment',
  'RequestForPaymentSession',
]

/** What a back end may make of payments that are begun: each has its own way. */
export const changePayments = (gateway: GatewayClient, random: Random) =>
  gateway.changePayments({
    openStatus: random.pick(openStatuses),
    cancelledStatus: random.happens(0.3) ? 'Cancelled By User' : undefined,
    isLocked: random.happens(0.3),
    // The last ones are never confirmed while somebody waits for it.
    checkingTime: random.pick([300, 1500, 5000, 20_000, 10_000_000]),
  })

/** Whether the back end says by now that an order went through. */
export const isConfirmed = ({ placedAt, confirmedAt = 0 }: OrderState) =>
  placedAt !== undefined && Date.now() >= confirmedAt

const times = ['11:30', '11:45', '12:00', '12:15', '12:30']

/** Times at which nobody can fetch anything any more. */
export const pickFullTimes = (random: Random) => times.filter(() => random.happens(0.3))
