/*
 * Ties `getAll` to the `Facilities` slice through `useSiteItems`, so that its callers share one
 * source.
 */
import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getAll } from '../slice'

export const useFacilities = () =>
  useSiteItems(
    getAll,
    useSelector(({ Facilities }: RootState) => Facilities),
  )
