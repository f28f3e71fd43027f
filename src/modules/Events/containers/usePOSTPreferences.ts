import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useSiteId } from '@/helpers/core/useSiteId'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { toggleInterest } from '../actions/toggleInterest'
import type { EventItem } from '../types/EventItem'

/** Gives an event its star, or takes it away. */
export const usePOSTPreferences = () => {
  const dispatch = useDispatch<AppDispatch>()
  const userSiteId = useSiteId()
  const list = useSelector(({ Events }: RootState) => Events?.list)
  const mutate = useCallback(
    async ({ id, isUserInterested }: Pick<EventItem, 'id' | 'isUserInterested'>) => {
      const wanted = { eventId: id, isUserInterested: !isUserInterested }
      // The page of an event stays open when the user goes to another site.
      const siteId = findSiteOf(id, userSiteId, list)
      const { ok, mayHaveArrived } = await dispatch(toggleInterest({ ...wanted, siteId }))
      if (!ok) tellFailure({ mayHaveArrived, isRepeatable: true })
    },
    [dispatch, userSiteId, list],
  )
  return { mutate }
}
