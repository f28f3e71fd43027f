import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { tellNews } from '../helpers/tellNews'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { ShopNotice } from '../types/ShopNotice'

/** Shows the order also in a window that waits for it while another one hears of it. */
export const usePlacedElsewhere = (sent?: SentShopOrder) => {
  const placedId = useSelector(({ Shop }: RootState) => Shop?.placedId)
  const waitedFor = useRef<string>(undefined)
  useEffect(() => {
    if (sent) waitedFor.current = sent.trackingId
    else if (placedId && placedId === waitedFor.current) tellNews(ShopNotice.PLACED)
  }, [sent, placedId])
}
