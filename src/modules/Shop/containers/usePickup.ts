import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getPickupOptions } from '../actions/getPickupOptions'
import { isSameOrder } from '../helpers/getSubCarts'
import { renewChoice } from '../helpers/pickup'
import type { CartChange } from '../types/ShopAction'
import type { PickupChoice, ShopPickupChoice, SubCart } from '../types/ShopCart'

const nothing: PickupChoice = {}
const minute = 60_000

/** Where and when an order can be picked up now. What was chosen before counts as far as it still can. */
export const usePickup = (subCart: SubCart | undefined, change: (change: CartChange) => void) => {
  const { menuId = '', strDate = '', items, pickup } = subCart ?? {}
  const { facilityId = '', pickupSpotReferenceId = '' } = items?.[0].menuItem ?? {}
  const { answer, hasFailed, onRetry } = useFetch(
    getPickupOptions,
    { facilityId, pickupSpotReferenceId, menuId, date: strDate },
    subCart !== undefined,
  )
  const [lost, setLost] = useState<ShopPickupChoice>()
  const choose = (choice: PickupChoice) =>
    change({ type: 'PICKUP_OPTION_SET', choice: { menuId, strDate, ...choice } })

  const renew = useEffectEvent((places: NonNullable<typeof answer>) => {
    const renewed = renewChoice(places, pickup)
    const { menuId: _menu, strDate: _date, ...current } = pickup ?? { menuId, strDate }
    if (!equal(renewed, current)) choose(renewed)
    if (pickup?.time && !renewed.time) setLost(pickup)
  })
  useEffect(() => {
    if (answer) renew(answer)
  }, [answer])

  useEffect(() => {
    if (!answer) return
    const askedAt = Date.now()
    // Whoever comes back to the app later would order for a time that has passed.
    const askAgain = () => {
      if (!document.hidden && Date.now() - askedAt > minute) onRetry()
    }
    document.addEventListener('visibilitychange', askAgain)
    return () => document.removeEventListener('visibilitychange', askAgain)
  }, [answer, onRetry])

  const isLost = lost && !pickup?.time && isSameOrder(lost, { menuId, strDate })
  return {
    places: { data: answer, hasFailed, onRetry },
    choice: pickup ?? nothing,
    /** The time that was chosen, where it is taken by now. */
    takenTime: isLost ? lost.time : undefined,
    choose,
  }
}
