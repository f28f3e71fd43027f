/*
 * Decides what the cart page shows: an empty cart, a cart that is stranded, or the cart together
 * with its menu. CartContainer first checks the cart against the store, and only a cart of the
 * current site reaches CartOfMenu, which gets the menu and passes both on to CartPageContainer. A
 * notice from the order state is laid over whichever of these is shown.
 */
import { useDispatch, useSelector } from 'react-redux'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import type { LangProps } from '@/helpers/languages/types'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { useOrderNews } from '@/modules/Core/context/orders/useOrderNews'
import { cleanCart } from '../../actions/cartActions'
import { checkout } from '../../actions/checkout/checkout'
import { CartNoticeAlert } from '../../components/Cart/CartNoticeAlert'
import { EmptyCart } from '../../components/Cart/EmptyCart'
import { StrandedCart } from '../../components/Cart/StrandedCart'
import { withLang } from '../../context/withLang'
import { writeTime } from '../../helpers/cart/writeTime'
import type { OrderCart } from '../../types/OrderCart'
import type { FacilitiesProps } from '../FacilitiesProps'
import { useMenu } from '../useMenu'
import { CartPageContainer } from './CartPageContainer'
import { usePastCart } from './usePastCart'

interface CartOfMenuProps extends FacilitiesProps {
  cart: OrderCart
  clearCart: () => void
}

const View = ({
  cart,
  clearCart,
  facilities,
  label,
}: CartOfMenuProps & LangProps<'Order', 'Cart'>) => {
  const { menu, isAnswered } = useMenu(cart, { isOfAnyType: true })
  // Only an answer without a menu strands the cart. Before that, LoadablePage receives the state
  // of the menu and deals with the waiting.
  if (!menu.data && isAnswered) {
    return <StrandedCart reason="Ref: Menu is gone" clearCart={clearCart} />
  }
  const facility = facilities.data?.find(({ id }) => id === cart.facilityId)
  return (
    <LoadablePage title={label('Ref: Page title')} {...menu}>
      {menu => <CartPageContainer cart={cart} menu={menu} facilityName={facility?.title ?? ''} />}
    </LoadablePage>
  )
}

const CartOfMenu = withLang(['Cart'])(View)

/** The cart, or why there is none that can be ordered here. */
export const CartContainer = ({ facilities }: FacilitiesProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  const pickupTime = cart?.pickupInformation?.pickupTime
  const hasExpired = useSelector(({ Order }: RootState) => Order?.hasCartExpired === true)
  const notice = useSelector(({ Order }: RootState) => Order?.notice)
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  const isPast = usePastCart()
  // Called ahead of the branches below, so it also runs while the cart is empty or stranded.
  useOrderNews(checkout)
  const clearCart = () => dispatch(cleanCart())

  // The order matters: a cart that is absent or past is sorted out before its site is compared,
  // and the menu is requested only after both checks.
  const show = () => {
    if (!cart || isPast) return <EmptyCart checkout={checkout} hasEnded={hasExpired} />
    if (cart.siteId !== siteId) {
      return <StrandedCart reason="Ref: Cart of another site" clearCart={clearCart} />
    }
    return <CartOfMenu cart={cart} clearCart={clearCart} facilities={facilities} />
  }
  // The alert stands outside show(), so a notice is still seen when the cart is gone; pickupTime
  // is undefined then. Dismissing sends the action without a notice.
  return (
    <>
      {show()}
      {notice && (
        <CartNoticeAlert
          notice={notice}
          time={writeTime(pickupTime)}
          onDidDismiss={() => dispatch({ type: 'CART_NOTICE_CHANGED' })}
        />
      )}
    </>
  )
}
