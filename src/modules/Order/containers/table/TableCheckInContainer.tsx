/*
 * Lets someone at a table claim their open orders for it. The requests form a chain: the outlet in
 * the address gives the restaurant, and the restaurant gives the pending orders and the table
 * number. Until a step is answered its id is an empty string, which holds back the next one. The
 * list is shown from the store, and a check-in with an unclear end reads it again to learn the
 * outcome.
 */
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { decodePart } from '@/helpers/navigation/decodePart'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { checkInAtTable } from '../../actions/checkInAtTable'
import { getPendingOrders } from '../../actions/getPendingOrders'
import { getPreselectedFacility } from '../../actions/getPreselectedFacility'
import { TableCheckIn } from '../../components/TableCheckIn/TableCheckIn'
import { getTableNumber } from '../../helpers/getTableNumber'
import type { PendingOrder } from '../../types/PendingOrder'
import type { FacilitiesProps } from '../FacilitiesProps'
import { SiteChangeNoticeContainer } from '../SiteChangeNoticeContainer'

export const TableCheckInContainer = ({ facilities }: FacilitiesProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const outletId = decodePart(useParams().outletId ?? '')
  const siteId = useSiteId()
  const kept = useSelector(({ Order }: RootState) => Order?.pendingOrders)

  const outlet = useFetch(getPreselectedFacility, { siteId, outletId }, siteId !== '')
  const facilityId = outlet.answer?.facilityId ?? ''
  // While there is no number, the page gets no checkIn function at all, so an order can't be sent
  // without a table.
  const tableNumber = useSelector(({ Order }: RootState) => getTableNumber(Order, facilityId))
  const pending = useFetch(getPendingOrders, { siteId, facilityId }, facilityId !== '')
  // The store may still hold the list of another restaurant or of an earlier visit, so it is shown
  // only after an answer and with the same facilityId.
  const isCurrent = pending.isAnswered && kept?.facilityId === facilityId

  // Taken from the arguments of the running requests, so several orders can be under way at once.
  const checkingIn = useRunning(checkInAtTable).map(({ OrderId }) => OrderId)
  const checkIn = async (table: string, { orderNumber, deliveryOptionId = 0 }: PendingOrder) => {
    const { responseStatus, mayHaveArrived } = await dispatch(
      checkInAtTable({
        SiteId: siteId,
        OrderId: Number(orderNumber),
        DineInDeliveryOptionId: deliveryOptionId,
        Table: table,
      }),
    )
    // 204 is the success. Otherwise the failure is told at once only if the request can't have
    // arrived; if it may have, the order could be checked in despite the error.
    if (responseStatus === 204) return
    if (!mayHaveArrived) return tellFailure()
    // The list that this brings shows what has become of it.
    const current = await dispatch(getPendingOrders({ siteId, facilityId }))
    // Here the outcome stays unknown, so the message is told that the request may have arrived and
    // can be repeated.
    if (!current.ok) return tellFailure({ mayHaveArrived, isRepeatable: true })
    // An order that is no longer in the list is treated like one that isn't checked in: both count
    // as failed.
    const order = current.responseData?.find(pending => pending.orderNumber === orderNumber)
    if (!order?.isCheckedIn) tellFailure()
  }

  return (
    <TableCheckIn
      outletId={outletId}
      facilityName={facilities.data?.find(({ id }) => id === facilityId)?.title}
      tableNumber={tableNumber}
      orders={{
        data: isCurrent ? kept.orders : undefined,
        hasFailed: outlet.hasFailed || pending.hasFailed,
        onRetry: outlet.hasFailed ? outlet.onRetry : pending.onRetry,
      }}
      checkIn={tableNumber ? order => checkIn(tableNumber, order) : undefined}
      checkingIn={checkingIn}
      notice={<SiteChangeNoticeContainer />}
    />
  )
}
