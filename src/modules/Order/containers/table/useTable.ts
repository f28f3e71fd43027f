import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getPendingOrders } from '../../actions/getPendingOrders'
import { setTable } from '../../api/setTable'
import { pagePaths } from '../../config'
import { getTableNumber } from '../../helpers/getTableNumber'

interface Seat {
  outletId?: string
  /** The restaurant of the outlet, once it is known. */
  facilityId?: string
  /** The user is at the site of the code, and the restaurant is known if there is one. */
  isFound: boolean
}

/**
 * Follows the code of a table: who has open orders at the restaurant is asked first whether they
 * want them there. Says whether the menus may go on by themselves.
 */
export const useTable = ({ outletId, facilityId = '', isFound }: Seat) => {
  const dispatch = useDispatch<AppDispatch>()
  const { table, showMenu } = useQueryParams()
  const siteId = useSiteId()
  const tableNumber = useSelector(({ Order }: RootState) => getTableNumber(Order, facilityId))

  // Another site has other tables, so on the way there the number was given up.
  const newTable = isFound && table !== tableNumber ? table : undefined
  useEffect(() => {
    if (newTable) dispatch(setTable({ tableNumber: newTable, facilityId }))
  }, [dispatch, newTable, facilityId])

  const isAtTable = Boolean(outletId && facilityId && (table || tableNumber))
  const isWanted = isAtTable && showMenu === undefined
  const { answer, hasFailed } = useFetch(getPendingOrders, { siteId, facilityId }, isWanted)
  const mayHaveOrders = hasFailed || Boolean(answer?.length)
  useEffect(() => {
    if (mayHaveOrders && outletId) {
      appHistory.push(fillPath(pagePaths.TableCheckInOutlet, { outletId }))
    }
  }, [mayHaveOrders, outletId])
  return !isWanted || answer?.length === 0
}
