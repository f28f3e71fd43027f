/*
 * Keeps the fulfillment type, place and time of a cart in line with what the menu and the server
 * offer. The type is settled first, because its id goes into the request for places; times are
 * asked for only once a place is chosen. Each list that arrives is held against the cart, and a
 * choice that is missing from it is dropped through an action, so no choice lives in this hook.
 * Scan-and-go menus skip both lists and ask for the first available time instead.
 */
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { usePrevious } from '@/components/hooks/usePrevious'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setFulfillmentType, setPickupInformation } from '../../actions/cartActions'
import { getFirstAvailableTimeSlot } from '../../actions/getFirstAvailableTimeSlot'
import { getPickupLocations } from '../../actions/getPickupLocations'
import { getPickupTimeSlots } from '../../actions/getPickupTimeSlots'
import { getTimesRequest } from '../../helpers/cart/getTimesRequest'
import { isTimeOffered } from '../../helpers/cart/isTimeOffered'
import { noPlace } from '../../helpers/cart/noPlace'
import { getTableNumber } from '../../helpers/getTableNumber'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import type { OrderCart, PickupInformation } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'

const { DineIn, PickupOption, ScanAndGo } = DeliveryOptionType

/** How, where and when the order of a cart can be had, and what is chosen of that. */
export const usePickup = (cart: OrderCart, menu: OrderMenu) => {
  const dispatch = useDispatch<AppDispatch>()
  const table = useSelector(({ Order }: RootState) => getTableNumber(Order, cart.facilityId))
  const { siteId, menuId, selectedFulfillmentType: type, pickupInformation = {} } = cart
  const { pickupSpotId, pickupTimeSlotId } = pickupInformation
  const { fulfillmentTypes, isScanAndGo } = menu
  const choose = (choice: PickupInformation) => dispatch(setPickupInformation(choice))

  const isTypeOffered = fulfillmentTypes.some(({ id }) => id === type?.id)
  // An effect event sees the current cart, menu and table without making the effects run again
  // when these change. The table counts only on opening: with 4 in the cart and 7 now, dine-in is
  // taken if offered, while an unchanged 7 leaves an earlier choice of pickup alone.
  const chooseFirstType = useEffectEvent((isOpening: boolean) => {
    const find = (wanted: string) => fulfillmentTypes.find(offered => offered.type === wanted)
    // Whoever has sat down at a table since they chose wants to eat there.
    const atTable = table && isOpening && table !== cart.table ? find(DineIn) : undefined
    // A type that is still offered stays; otherwise pickup comes before the first of the list. An
    // empty list gives nothing, and then nothing is dispatched.
    const usual = isTypeOffered ? type : (find(PickupOption) ?? fulfillmentTypes[0])
    const first = isScanAndGo ? find(ScanAndGo) : (atTable ?? usual)
    if (first && first.id !== type?.id) dispatch(setFulfillmentType(first, table))
  })
  useEffect(() => chooseFirstType(true), [])
  const wasTypeOffered = usePrevious(isTypeOffered)
  useEffect(() => {
    // Reacts only when an offered type disappears. A type that was not offered to begin with is
    // left to the opening effect above.
    if (wasTypeOffered && !isTypeOffered) chooseFirstType(false)
  }, [wasTypeOffered, isTypeOffered])

  // The 0 merely fills the request: without a type, isTypeOffered is false, and with it the
  // conditions of the fetches that use this id.
  const deliveryOptionId = type?.id ?? 0
  const isChosen = isTypeOffered && !isScanAndGo
  const places = useFetch(getPickupLocations, { siteId, menuId, deliveryOptionId }, isChosen)
  const times = useFetch(
    getPickupTimeSlots,
    getTimesRequest(cart),
    isChosen && Boolean(pickupSpotId),
  )
  const firstTime = useFetch(
    getFirstAvailableTimeSlot,
    { siteId, menuId, deliveryOptionId, trackingId: cart.submissionTrackingId },
    isTypeOffered && isScanAndGo,
  )
  const spots = places.answer?.pickupSpotsContent
  const slots = times.answer?.timeSlotsContent

  // The cart keeps the id of a place as a string, so an offered 12 is compared as '12'. If the
  // cart holds '9' and only 12 is offered, '9' is cleared first; for dine-in, 12 is then chosen at
  // once. With several places or none, or another type, the choice is left to the user.
  const checkPlace = useEffectEvent((offered: NonNullable<typeof spots>) => {
    const isOffered = offered.some(spot => String(spot.pickupSpotId) === pickupSpotId)
    if (pickupSpotId && !isOffered) choose(noPlace)
    const [only, ...others] = offered
    if (isOffered || !only || others.length > 0 || type?.type !== DineIn) return
    choose({ ...noPlace, pickupSpotId: String(only.pickupSpotId), pickupSpotName: only.name })
  })
  useEffect(() => {
    if (spots) checkPlace(spots)
  }, [spots])

  const checkTime = useEffectEvent((offered: NonNullable<typeof slots>) => {
    const isTaken = pickupTimeSlotId && !isTimeOffered(pickupInformation, offered)
    if (isTaken) choose({ pickupTimeSlotId: null })
  })
  // Without a list, as after a failure, the chosen time stays: only a list that has arrived can
  // show that it is gone.
  useEffect(() => {
    if (slots) checkTime(slots)
  }, [slots])

  return {
    table: type?.type === DineIn ? table : undefined,
    // An answer may also bring no list.
    places: {
      ...places,
      options: spots,
      hasFailed: places.hasFailed || (places.isAnswered && !spots),
    },
    times: { ...times, options: slots, hasFailed: times.hasFailed || (times.isAnswered && !slots) },
    /** The chosen time may be taken by now. */
    checkTimes: () => {
      // At most one of the two is wanted, since one needs a scan-and-go menu and the other
      // excludes it; callers need not know which.
      times.onRetry()
      firstTime.onRetry()
    },
    choose,
    chooseType: (id: number) => {
      const next = fulfillmentTypes.find(offered => offered.id === id)
      // Place and time go with a change, and come back only with another one.
      if (next && next.id !== type?.id) dispatch(setFulfillmentType(next, table))
    },
  }
}
