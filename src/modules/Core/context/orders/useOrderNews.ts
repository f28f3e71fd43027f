import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { OrderNews } from '@/helpers/orders/followOrder'
import type { Checkout } from './Checkout'

/** Asks at once what has become of open orders, and tells also what another window has heard. */
export const useOrderNews = (checkout: Checkout) => {
  const ids = useSelector(() =>
    checkout
      .getState()
      .openOrders?.map(({ trackingId }) => trackingId)
      .join(),
  )
  const placedId = useSelector(() => checkout.getState().placed?.trackingId)
  const awaited = useRef<string>(undefined)
  useEffect(() => {
    const isAwaited = placedId && awaited.current?.includes(placedId)
    if (isAwaited && !ids?.includes(placedId)) checkout.tell(OrderNews.PLACED)
    awaited.current = ids
    if (ids) checkout.follow()
  }, [checkout, ids, placedId])
}
