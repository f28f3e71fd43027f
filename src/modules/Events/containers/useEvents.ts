/*
 * Ties the list action to the Events slice, so that callers needn't know either.
 */
import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getList } from '../slice'

export const useEvents = () =>
  useSiteItems(
    getList,
    useSelector(({ Events }: RootState) => Events),
  )
