import { useDispatch, useSelector } from 'react-redux'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { canPayOnline } from '@/modules/Core/api/canPayOnline'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { choosePayment } from '../../actions/cartActions'
import { canPlaceConferenceCateringOrder } from '../../helpers/cart/canPlaceConferenceCateringOrder'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import { PaymentModality } from '../../types/PaymentModality'

const { FreeOfCharge, PayNow, PayOnPickup, ChargeToMyDepartment } = PaymentModality

/** The ways to pay for an order, and the chosen one. What costs nothing needs none. */
export const usePayment = ({ siteId, paymentMethod }: OrderCart, menu: OrderMenu) => {
  const dispatch = useDispatch<AppDispatch>()
  const choose = (option: PaymentModality) => dispatch(choosePayment(option))
  // Also while a change is being priced: the ways to pay don't come and go with each dish.
  const total = useSelector(({ Order }: RootState) => Order?.draft?.total)
  if (total === 0) return { options: [], chosen: FreeOfCharge, choose }
  const retail = getSetupOptions('Retail', 'serviceType')
  const isOffered = {
    [PayNow]: canPayOnline(),
    [PayOnPickup]: readSetupOptionFromList('paymentOnPickup', retail).isActive,
    [ChargeToMyDepartment]: canPlaceConferenceCateringOrder(menu.isConferenceCatering, siteId),
  }
  const options = ([PayNow, PayOnPickup, ChargeToMyDepartment] as const).filter(
    option => isOffered[option],
  )
  // Where nobody can pay, the order may still turn out to be free.
  const first = options[0] ?? (total === undefined ? FreeOfCharge : undefined)
  return { options, chosen: options.find(option => option === paymentMethod) ?? first, choose }
}
