import { useState } from 'react'
import { useSelector } from 'react-redux'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import type { RootState } from '@/helpers/store/types'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { canPlaceConferenceCateringOrder } from '../../helpers/cart/canPlaceConferenceCateringOrder'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderMenu } from '../../types/OrderMenu'
import { PaymentModality } from '../../types/PaymentModality'

/** The ways to pay for an order, and the chosen one. What costs nothing needs none. */
export const usePayment = (menu: OrderMenu, draft?: OrderDraft) => {
  const [chosen, choose] = useState<PaymentModality>()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  if (draft?.total === 0) {
    return { options: [], chosen: PaymentModality.FreeOfCharge, choose }
  }
  const options: PaymentModality[] = []
  const retail = getSetupOptions('Retail', 'serviceType')
  if (readSetupOptionFromList('paymentOnPickup', retail).isActive) {
    options.push(PaymentModality.PayOnPickup)
  }
  if (canPlaceConferenceCateringOrder(menu.isConferenceCatering, siteId)) {
    options.push(PaymentModality.ChargeToMyDepartment)
  }
  return { options, chosen: options.find(option => option === chosen) ?? options[0], choose }
}
