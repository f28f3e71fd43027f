import { useEffect, useEffectEvent } from 'react'
import { useParams } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { OrderNews } from '@/helpers/orders/followOrder'
import { type OrderIds, OrderStatus } from '@/helpers/orders/OpenOrder'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { getOwn } from '@/helpers/records/getOwn'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { checkIfServiceAvailable } from '../../api/checkIfServiceAvailable'
import type { Checkout } from './Checkout'
import { useOrderNews } from './useOrderNews'

interface PaymentReturnProps {
  checkout: Checkout
  /** Without it, the user's site has no such cart. */
  service: string
  cartPath: string
  /** Where an order can be seen that this device doesn't know, or not any more. */
  findPath: (orderId: number) => Promise<string | undefined>
}

/** What the payment page says of a payment; with any other word, it was called off. */
const words: Record<string, OrderOutcome> = {
  success: OrderOutcome.PAYMENT_AWAITED,
  complete: OrderOutcome.PAYMENT_AWAITED,
  error: OrderOutcome.DECLINED,
}

/** Usually, the back end knows of a payment by then. */
const secondsToConfirm = 4

/**
 * The payment page leads back here, and so may anybody else: the address proves nothing. It only has
 * the app ask what has become of a payment that was begun on this device.
 */
export const PaymentReturn = ({ checkout, service, cartPath, findPath }: PaymentReturnProps) => {
  const { id, callbackType = '' } = useParams()
  useOrderNews(checkout)

  const goOn = useEffectEvent(async () => {
    const { pathname } = appHistory.location
    const isReturned = ({ orderId }: Partial<OrderIds>) => orderId === Number(id)
    const { openOrders, placed } = checkout.getState()
    const order = openOrders?.find(isReturned)
    const word = getOwn(words, callbackType.toLowerCase())
    const hasCart = checkIfServiceAvailable(service)
    if (!hasCart) appHistory.replace(homePath)
    if (order) {
      checkout.comeBack(order, word)
      // Whoever has called it off waits for nothing, nor does who comes back after it has failed.
      const isAwaited = word && order.status !== OrderStatus.FAILED
      if (isAwaited) await forThisUser(waitSeconds(secondsToConfirm))
    }
    // Another window may have heard of it first.
    const isPlaced = !order && placed && isReturned(placed)
    if (isPlaced) checkout.tell(OrderNews.PLACED)
    const path = order || isPlaced || !hasCart ? cartPath : await findPath(Number(id))
    // By now, the user may have been told what has become of it.
    if (appHistory.location.pathname === pathname) appHistory.replace(path ?? homePath)
  })
  useEffect(() => {
    goOn()
  }, [])
  return <LoadingPage />
}
