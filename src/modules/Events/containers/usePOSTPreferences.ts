import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useSiteId } from '@/helpers/core/useSiteId'
import type { AppDispatch } from '@/helpers/store/types'
import { toggleInterest } from '../actions/toggleInterest'
import type { EventItem } from '../types/EventItem'

/** Gives an event its star, or takes it away. */
export const usePOSTPreferences = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const mutate = useCallback(
    async ({ id, isUserInterested }: Pick<EventItem, 'id' | 'isUserInterested'>) => {
      const wanted = { eventId: id, isUserInterested: !isUserInterested }
      const { ok, mayHaveArrived } = await dispatch(toggleInterest({ ...wanted, siteId }))
      if (!ok) tellFailure({ mayHaveArrived, isRepeatable: true })
    },
    [dispatch, siteId],
  )
  return { mutate }
}
