import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent } from 'react'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getPickupOptions } from '../actions/getPickupOptions'
import { renewChoice } from '../helpers/pickup'
import type { CartChange } from '../types/ShopAction'
import type { PickupChoice, SubCart } from '../types/ShopCart'

const nothing: PickupChoice = {}

/** Where and when an order can be picked up now. What was chosen before counts as far as it still can. */
export const usePickup = (subCart: SubCart | undefined, change: (change: CartChange) => void) => {
  const { menuId = '', strDate = '', items, pickup } = subCart ?? {}
  const { facilityId = '', pickupSpotReferenceId = '' } = items?.[0].menuItem ?? {}
  const { answer, hasFailed, onRetry } = useFetch(
    getPickupOptions,
    { facilityId, pickupSpotReferenceId, menuId, date: strDate },
    subCart !== undefined,
  )
  const choose = (choice: PickupChoice) =>
    change({ type: 'PICKUP_OPTION_SET', choice: { menuId, strDate, ...choice } })

  const renew = useEffectEvent((places: NonNullable<typeof answer>) => {
    const renewed = renewChoice(places, pickup)
    const { menuId: _menu, strDate: _date, ...current } = pickup ?? { menuId, strDate }
    if (!equal(renewed, current)) choose(renewed)
  })
  useEffect(() => {
    if (answer) renew(answer)
  }, [answer])

  return { places: { data: answer, hasFailed, onRetry }, choice: pickup ?? nothing, choose }
}
