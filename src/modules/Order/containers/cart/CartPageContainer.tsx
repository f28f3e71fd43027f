/*
 * Brings together all that an order needs and fills the cart page with it: lines, draft with its
 * total, pickup, payment and terms. Lines that lost an option hold back both the draft and the
 * order button. The button goes through useRequiredFields, which leads on to the order itself, and
 * while that is being sent the lines and the form are locked. Guests get a button to register in
 * place of the one to order.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import { useCurrency } from '@/helpers/core/useCurrency'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { OpenOrderNotice } from '@/modules/Core/context/orders/OpenOrderNotice'
import { useOrdering } from '@/modules/Core/context/orders/useOrdering'
import { cleanCart, mergeDuplicates, setPickupInformation } from '../../actions/cartActions'
import { checkout } from '../../actions/checkout/checkout'
import { orderCart } from '../../actions/checkout/orderCart'
import { CartLines } from '../../components/Cart/CartLines'
import { CartPage } from '../../components/Cart/CartPage'
import { OrderButton } from '../../components/Cart/OrderButton'
import { PaymentList } from '../../components/Cart/PaymentList'
import { PickupInformationForm } from '../../components/Cart/PickupInformationForm'
import { RegisterButton } from '../../components/Cart/RegisterButton'
import { TermsOfSale } from '../../components/Cart/TermsOfSale'
import { withLang } from '../../context/withLang'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { hasLostOption } from '../../helpers/cart/hasLostOption'
import { mergeCartItemsDuplicates } from '../../helpers/cart/mergeCartItemsDuplicates'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import { PaymentModality } from '../../types/PaymentModality'
import { useCartControl } from './useCartControl'
import { useOrderDraft } from './useOrderDraft'
import { usePayment } from './usePayment'
import { usePickup } from './usePickup'

interface CartPageContainerProps {
  cart: OrderCart
  menu: OrderMenu
  facilityName: string
}

/**
 * Names the check, its message and the error shown at the terms, so these three must stay the same
 * key.
 */
const termsKey = 'Ref: Terms are required'

const Container = ({
  cart,
  menu,
  facilityName,
  label,
  languageCode,
}: CartPageContainerProps & LangProps<'Order', 'Cart'>) => {
  const dispatch = useDispatch<AppDispatch>()
  const currency = useCurrency()
  const { isGuest = false, mobile } = useSelector(({ Core }: RootState) => Core.user)
  const hasTerms = useSelector(({ Core }: RootState) =>
    Boolean(Core.access.termsOfSaleToAcknowledge),
  )
  const [areTermsAccepted, setAreTermsAccepted] = useState(false)

  const { pickupInformation = {}, menuPortionItems } = cart
  const ordering = useOrdering(orderCart)
  const isOrdering = ordering.sending !== undefined
  // Lines whose options no longer match the menu. The memo keeps the array the same until the
  // lines or the menu change.
  const linesToRenew = useMemo(
    () => menuPortionItems.filter(line => hasLostOption(line, menu)),
    [menuPortionItems, menu],
  )
  // The flag is true only when no line has to be renewed, so one such line is enough to turn it
  // off.
  const { draft, hasFailed, onRetry } = useOrderDraft(linesToRenew.length === 0)
  const { increase, remove } = useCartControl(menu)
  const pickup = usePickup(cart, menu)
  const payment = usePayment(cart, menu)

  // Merging shortens the list only if some lines are alike: three lines with two alike give two,
  // and 2 < 3. Once the store holds the merged lines the lengths are equal and the effect rests.
  const hasDuplicates = mergeCartItemsDuplicates(menuPortionItems).length < menuPortionItems.length
  useEffect(() => {
    if (hasDuplicates) dispatch(mergeDuplicates())
  }, [dispatch, hasDuplicates])

  // Fills in the number of the user's profile only if none was ever set; an emptied field holds ''
  // rather than undefined and is left alone. As an effect event it reads the latest cart without
  // making the effect depend on it.
  const offerPhone = useEffectEvent((pickupPhoneNumber: string) => {
    const isKnown = pickupInformation.pickupPhoneNumber !== undefined
    if (!isKnown) dispatch(setPickupInformation({ pickupPhoneNumber }))
  })
  // Runs at mounting and when the profile's number changes, not at each edit of the pickup form.
  useEffect(() => {
    if (mobile) offerPhone(mobile)
  }, [mobile])

  // Sends the total of the draft along with the payment. Without either of them nothing happens,
  // even if all fields are filled in.
  const order = () => {
    if (payment.chosen && draft) ordering.order({ payment: payment.chosen, total: draft.total })
  }
  // Where this holds, neither a place nor a time is asked for, and a lack of places does not close
  // the cart.
  const hasNoPickup = menu.isScanAndGo || payment.chosen === PaymentModality.FreeOfCharge
  // Each check returns true when its field is settled. For the time, options that are not loaded
  // yet are undefined, and undefined === 0 is false, so the check does not pass early. An empty
  // list passes only if no pickupTime is kept.
  const required = useRequiredFields({
    checks: {
      'Ref: Location': () => hasNoPickup || Boolean(pickupInformation.pickupSpotId),
      // A restaurant without times begins at once.
      'Ref: Time': () =>
        hasNoPickup ||
        Boolean(pickupInformation.pickupTimeSlotId) ||
        // One that was chosen is never given up for the next free one.
        (pickup.times.options?.length === 0 && !pickupInformation.pickupTime),
      // Passes at once where the user has no terms to acknowledge.
      [termsKey]: () => !hasTerms || areTermsAccepted,
    },
    getMessageKey: field => (field === termsKey ? termsKey : 'Ref: Required field'),
    onNext: order,
    label,
  })

  const money = { draft, currency }
  // The cart is closed only if orderingEnabled is exactly false, so an undefined value leaves it
  // open. A list of places closes it once it is known to be empty, not while it is still
  // undefined.
  return (
    <>
      <CartPage
        cart={cart}
        menu={menu}
        facilityName={facilityName}
        {...money}
        notice={
          !isOrdering && (
            <OpenOrderNotice checkout={checkout} trackingId={cart.submissionTrackingId} />
          )
        }
        isClosed={
          cart.orderingEnabled === false ||
          (!payment.chosen && !isGuest) ||
          (!hasNoPickup && pickup.places.options?.length === 0)
        }
        lines={
          <CartLines
            cart={cart}
            menu={menu}
            linesToRenew={linesToRenew}
            {...money}
            isLocked={isOrdering}
            increase={increase}
            decrease={remove}
            clearCart={() => dispatch(cleanCart())}
          />
        }
        form={
          <PickupInformationForm
            cart={cart}
            menu={menu}
            pickup={pickup}
            isLocked={isOrdering}
            getError={required.getError}
          >
            {payment.options.length > 1 && !isGuest && (
              <PaymentList
                {...payment}
                total={draft ? getPrice(draft.total, languageCode, currency) : ''}
              />
            )}
          </PickupInformationForm>
        }
        terms={
          hasTerms &&
          !isGuest && (
            <TermsOfSale
              isAccepted={areTermsAccepted}
              accept={setAreTermsAccepted}
              error={required.getError(termsKey)}
            />
          )
        }
        action={
          isGuest ? (
            <RegisterButton />
          ) : (
            payment.chosen &&
            linesToRenew.length === 0 && (
              <OrderButton
                {...money}
                count={getMenuItemQuantity(menuPortionItems)}
                hasFailed={hasFailed}
                onRetry={() => {
                  // The times are checked again along with the draft, so a retry covers both.
                  pickup.checkTimes()
                  onRetry()
                }}
                payment={payment.chosen}
                isOrdering={isOrdering}
                isReady={required.isValid}
                order={required.goOn}
              />
            )
          )
        }
      />
      {required.alert}
      {ordering.question}
    </>
  )
}

/** The cart with all that has to be known of an order. */
export const CartPageContainer = withLang(['Cart'])(Container)
