import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { useToday } from '@/helpers/dates/useToday'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { RootState } from '@/helpers/store/types'
import { canPayOnline } from '@/modules/Core/api/canPayOnline'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { saveDrafts } from '../actions/saveDrafts'
import { submitOrder } from '../actions/submitOrder'
import { EmptyCart } from '../components/CartPage/EmptyCart'
import { ShopCartPage } from '../components/CartPage/ShopCartPage'
import { getPaymentPath } from '../helpers/getPaymentPath'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import type { SubCartAddress } from '../types/ShopCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { useCart } from './useCart'
import { useOffering } from './useOffering'
import { usePickup } from './usePickup'

const canPayOnPickup = () =>
  readSetupOptionFromList('paymentOnPickup', getSetupOptions('Retail', 'serviceType')).isActive

export const ShopCartPageContainer = ({ facilities }: FacilitiesProps) => {
  const { cart, isLocked, change } = useCart()
  const clean = useEffectEvent(() => change({ type: 'CART_CLEAN' }))
  const today = useToday()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dishes of a day go with it
  useEffect(() => {
    clean()
  }, [today])

  const [opened, setOpened] = useState<SubCartAddress>()
  const subCarts = getSubCarts(cart)
  const current = subCarts.find(subCart => opened && isSameOrder(subCart, opened)) ?? subCarts[0]
  const pickup = usePickup(current, change)
  // What has left the menu since is named.
  const { facilityId = '', strDate = '' } = current?.items[0].menuItem ?? {}
  useOffering(facilityId, strDate)

  const drafts = useSelector(({ Shop }: RootState) => Shop?.draftOrders)
  const submission = useSelector(({ Shop }: RootState) => Shop?.submission)
  const draft = current && drafts?.find(other => isSameOrder(other, current))
  // With anything else in the cart, the total would be another one; what was sent may be ordered by now.
  const isPriced = draft && !draft.submitted && equal(draft.content, getContent(current))
  const price = isPriced ? draft.answer : undefined

  const arePlacesKnown = pickup.places.data !== undefined
  const isWanted = subCarts.length > 0 && !isLocked && (arePlacesKnown || pickup.places.hasFailed)
  const { hasFailed, onRetry } = useFetch(
    saveDrafts,
    // Another window may try to order the same, in vain: then it has to be priced again, too.
    { contents: subCarts.map(getContent), isPriced: price !== undefined },
    isWanted,
  )

  const currency = useCurrency()
  const payment = drafts?.find(({ isPaying }) => isPaying)
  if (isLocked && !submission && payment?.answer) {
    return <Redirect to={getPaymentPath(payment.answer.orderId)} replace />
  }
  if (!current) return <EmptyCart hasEnded={cart.hasEnded} />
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
      isOutcomeUnknown={draft?.submitted !== undefined}
      submission={submission}
      canPayOnline={canPayOnline()}
      canPayOnPickup={canPayOnPickup()}
      currency={currency}
      change={change}
      submit={async (shown, paymentOnPickup) => {
        await submitOrder(shown, paymentOnPickup)
        // Whoever is still here may have to choose another time.
        pickup.places.onRetry()
      }}
    />
  )
}
