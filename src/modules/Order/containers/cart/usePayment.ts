import { useState } from 'react'
import { useSelector } from 'react-redux'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { RootState } from '@/helpers/store/types'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { canPlaceConferenceCateringOrder } from '../../helpers/cart/canPlaceConferenceCateringOrder'
import type { OrderMenu } from '../../types/OrderMenu'
import { PaymentModality } from '../../types/PaymentModality'

/** The ways to pay for an order, and the chosen one. What costs nothing needs none. */
export const usePayment = (menu: OrderMenu) => {
  const [chosen, choose] = useState<PaymentModality>()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  // Also while a change is being priced: the ways to pay don't come and go with each dish.
  const total = useSelector(({ Order }: RootState) => Order?.draft?.total)
  const { FreeOfCharge } = PaymentModality
  if (total === 0) return { options: [], chosen: FreeOfCharge, choose }
  const options: PaymentModality[] = []
  const retail = getSetupOptions('Retail', 'serviceType')
  if (readSetupOptionFromList('paymentOnPickup', retail).isActive) {
    options.push(PaymentModality.PayOnPickup)
  }
  if (canPlaceConferenceCateringOrder(menu.isConferenceCatering, siteId)) {
    options.push(PaymentModality.ChargeToMyDepartment)
  }
  // Where nobody can pay, the order may still turn out to be free.
  const first = options[0] ?? (total === undefined ? FreeOfCharge : undefined)
  return { options, chosen: options.find(option => option === chosen) ?? first, choose }
}
