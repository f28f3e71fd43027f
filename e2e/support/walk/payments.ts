import type { OrderStatus } from '../../../gateway/orderStatus.ts'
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
    checkingTime: random.pick([300, 1500, 5000]),
  })

const times = ['11:30', '11:45', '12:00', '12:15', '12:30']

/** Times at which nobody can fetch anything any more. */
export const pickFullTimes = (random: Random) => times.filter(() => random.happens(0.3))
