/*
 * Runs the cart page for one sub-cart at a time. The cart is split into sub-carts, and the current
 * one determines the pickup choices, the offering that is loaded and the draft whose price is
 * shown. Drafts are saved for all sub-carts, and the price is then read back from the store, not
 * from the result of the request. Saving rests while an order is being sent, and the pickup places
 * are asked for again afterwards.
 */
import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { useSelector } from 'react-redux'
import { useCurrency } from '@/helpers/core/useCurrency'
import { useToday } from '@/helpers/dates/useToday'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { RootState } from '@/helpers/store/types'
import { canPayOnline } from '@/modules/Core/api/canPayOnline'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { OpenOrderNotice } from '@/modules/Core/context/orders/OpenOrderNotice'
import { useOrdering } from '@/modules/Core/context/orders/useOrdering'
import { useOrderNews } from '@/modules/Core/context/orders/useOrderNews'
import { checkout } from '../actions/checkout'
import { orderSubCart } from '../actions/orderSubCart'
import { saveDrafts } from '../actions/saveDrafts'
import { EmptyCart } from '../components/CartPage/EmptyCart'
import { ShopCartPage } from '../components/CartPage/ShopCartPage'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import type { SubCartAddress } from '../types/ShopCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { useCart } from './useCart'
import { useOffering } from './useOffering'
import { usePickup } from './usePickup'

/**
 * A function, so that the setup options are read when the page renders and not when the module is
 * loaded.
 */
const canPayOnPickup = () =>
  readSetupOptionFromList('paymentOnPickup', getSetupOptions('Retail', 'serviceType')).isActive

export const ShopCartPageContainer = ({ facilities }: FacilitiesProps) => {
  const { cart, change } = useCart()
  // As an effect event it sees the latest change function without being a dependency. The cleaning
  // therefore runs on mount and on a new day, not whenever the site and with it the function
  // changes.
  const clean = useEffectEvent(() => change({ type: 'CART_CLEAN' }))
  const today = useToday()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dishes of a day go with it
  useEffect(() => {
    clean()
  }, [today])

  const orders = useSelector(({ Shop }: RootState) => Shop)
  useOrderNews(checkout)
  const subCarts = getSubCarts(cart)
  const [opened, setOpened] = useState<SubCartAddress>()
  // The opened sub-cart is remembered by its address, since the sub-carts are derived anew from
  // the cart. If it disappears, the first one takes its place; only an empty cart leaves none.
  const current = subCarts.find(subCart => opened && isSameOrder(subCart, opened)) ?? subCarts[0]
  const pickup = usePickup(current, change)
  // What has left the menu since is named.
  const { facilityId = '', strDate = '' } = current?.items[0].menuItem ?? {}
  useOffering(facilityId, strDate)

  // The same order may have a draft with older content, which is why the price below also compares
  // the content.
  const draft = current && orders?.draftOrders.find(other => isSameOrder(other, current))
  // With anything else in the cart, the total would be another one.
  const price = draft && equal(draft.content, getContent(current)) ? draft.answer : undefined

  const { sending, order, question } = useOrdering(orderSubCart)
  // A failure counts as known, too. Otherwise a failed request for the places would hold back the
  // prices as well.
  const arePlacesKnown = pickup.places.data !== undefined || pickup.places.hasFailed
  const { hasFailed, onRetry } = useFetch(
    saveDrafts,
    // Another window may try to order the same, in vain: then it has to be priced again, too.
    { contents: subCarts.map(getContent), isPriced: price !== undefined },
    subCarts.length > 0 && !sending && arePlacesKnown,
  )

  const currency = useCurrency()
  // This return stands below all hooks, because React needs them called in the same order whether
  // or not the cart is empty.
  if (!current) return <EmptyCart checkout={checkout} hasEnded={cart.hasEnded} />
  return (
    <ShopCartPage
      facilities={facilities.data ?? []}
      subCarts={subCarts}
      current={current}
      notice={
        !sending && <OpenOrderNotice checkout={checkout} trackingId={draft?.submissionTrackingId} />
      }
      question={question}
      onOpen={setOpened}
      pickup={pickup}
      price={price}
      saving={{
        hasFailed,
        onRetry: () => {
          // It may have been refused because its time is taken.
          pickup.places.onRetry()
          onRetry()
        },
      }}
      sending={sending}
      canPayOnline={canPayOnline()}
      canPayOnPickup={canPayOnPickup()}
      currency={currency}
      change={change}
      submit={async shown => {
        await order(shown)
        // Whoever is still here may have to choose another time.
        pickup.places.onRetry()
      }}
    />
  )
}
