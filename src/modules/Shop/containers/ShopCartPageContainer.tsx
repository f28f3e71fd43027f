import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { useSelector } from 'react-redux'
import { useCurrency } from '@/helpers/core/useCurrency'
import { useToday } from '@/helpers/dates/useToday'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import { OrderStage } from '@/helpers/orders/OpenOrder'
import type { RootState } from '@/helpers/store/types'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { canPayOnline } from '@/modules/Core/api/canPayOnline'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { orderSubCart } from '../actions/orderSubCart'
import { saveDrafts } from '../actions/saveDrafts'
import { EmptyCart } from '../components/CartPage/EmptyCart'
import { ShopCartPage } from '../components/CartPage/ShopCartPage'
import { findOpenOrder, findSentOrder } from '../helpers/findSentOrder'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import type { ShownOrder, SubCart, SubCartAddress } from '../types/ShopCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { SentOrderContainer } from './SentOrderContainer'
import { useCart } from './useCart'
import { useOffering } from './useOffering'
import { usePickup } from './usePickup'
import { usePlacedElsewhere } from './usePlacedElsewhere'

/** A little longer than it usually takes to learn what has become of an order. */
const secondsOfPatience = 12

const canPayOnPickup = () =>
  readSetupOptionFromList('paymentOnPickup', getSetupOptions('Retail', 'serviceType')).isActive

export const ShopCartPageContainer = ({ facilities }: FacilitiesProps) => {
  const { cart, change } = useCart()
  const clean = useEffectEvent(() => change({ type: 'CART_CLEAN' }))
  const today = useToday()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dishes of a day go with it
  useEffect(() => {
    clean()
  }, [today])

  const orders = useSelector(({ Shop }: RootState) => Shop)
  const isFree = (subCart: SubCart) => !findSentOrder(orders, subCart)
  const subCarts = getSubCarts(cart).toSorted((a, b) => Number(isFree(b)) - Number(isFree(a)))
  const [opened, setOpened] = useState<SubCartAddress>()
  const current = subCarts.find(subCart => opened && isSameOrder(subCart, opened)) ?? subCarts[0]
  const sent = current && findSentOrder(orders, current)
  usePlacedElsewhere(sent)
  const pickup = usePickup(current, change)
  // What has left the menu since is named.
  const { facilityId = '', strDate = '' } = current?.items[0].menuItem ?? {}
  useOffering(facilityId, strDate)

  const draft = current && orders?.draftOrders.find(other => isSameOrder(other, current))
  // With anything else in the cart, the total would be another one.
  const price = draft && equal(draft.content, getContent(current)) ? draft.answer : undefined

  const [sending, setSending] = useState<ShownOrder>()
  const [hasWaited, setHasWaited] = useState(false)
  const free = subCarts.filter(isFree)
  const arePlacesKnown = pickup.places.data !== undefined || pickup.places.hasFailed
  const { hasFailed, onRetry } = useFetch(
    saveDrafts,
    // Another window may try to order the same, in vain: then it has to be priced again, too.
    { contents: free.map(getContent), isPriced: price !== undefined },
    free.length > 0 && !sending && arePlacesKnown,
  )

  const currency = useCurrency()
  if (!current) return <EmptyCart hasEnded={cart.hasEnded} />
  if (sent && !sending) {
    return (
      <SentOrderContainer
        order={sent}
        subCart={current}
        hasWaited={hasWaited}
        onTried={pickup.places.onRetry}
      />
    )
  }
  // Somebody may still pay on a page that was only left.
  const isPaying = findOpenOrder(orders, current)?.stage === OrderStage.PAYING
  return (
    <ShopCartPage
      facilities={facilities}
      subCarts={subCarts}
      current={current}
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
      canPayOnPickup={canPayOnPickup() && !(isPaying && canPayOnline())}
      currency={currency}
      change={change}
      submit={async shown => {
        setSending(shown)
        await withTimeLimit(secondsOfPatience, orderSubCart(shown))
        setSending(undefined)
        setHasWaited(true)
        // Whoever is still here may have to choose another time.
        pickup.places.onRetry()
      }}
    />
  )
}
