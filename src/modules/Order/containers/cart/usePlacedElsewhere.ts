import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { RootState } from '@/helpers/store/types'
import { pagePaths } from '../../config'
import type { SentOrder } from '../../types/SentOrder'

/** Shows the order also in a window that waits for it while another one hears of it. */
export const usePlacedElsewhere = (sent?: SentOrder) => {
  const lastId = useSelector(({ Order }: RootState) => Order?.lastOrder?.orderId)
  const waitedFor = useRef<number>(undefined)
  useEffect(() => {
    if (sent) waitedFor.current = sent.orderId
    else if (lastId && lastId === waitedFor.current) appHistory.push(pagePaths.OrderSuccess)
  }, [sent, lastId])
}
