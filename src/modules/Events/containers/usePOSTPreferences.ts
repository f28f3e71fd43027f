import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { toggleInterest } from '../actions/toggleInterest'
import type { EventItem } from '../types/EventItem'

/** Gives an event its star, or takes it away. */
export const usePOSTPreferences = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const mutate = useCallback(
    async ({ id, isUserInterested }: Pick<EventItem, 'id' | 'isUserInterested'>) => {
      const wanted = { eventId: id, isUserInterested: !isUserInterested }
      const { ok } = await dispatch(toggleInterest({ ...wanted, siteId }))
      if (!ok) tellFailure()
    },
    [dispatch, siteId],
  )
  return { mutate }
}
