import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { OrderNews } from '@/helpers/orders/followOrder'
import type { Checkout } from './Checkout'

/** Asks what has become of orders as long as a page waits for them, and tells also what another window hears. */
export const useOpenOrders = (checkout: Checkout) => {
  const ids = useSelector(() =>
    checkout
      .getOrders()
      .map(({ trackingId }) => trackingId)
      .join(),
  )
  const placedId = useSelector(() => checkout.getPlaced()?.trackingId)
  const awaited = useRef('')
  useEffect(() => {
    const isAwaited = placedId && awaited.current.includes(placedId)
    if (isAwaited && !ids.includes(placedId)) checkout.tell(OrderNews.PLACED)
    awaited.current = ids
    if (ids) checkout.follow()
  }, [checkout, ids, placedId])
}
