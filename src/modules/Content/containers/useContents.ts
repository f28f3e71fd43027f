/*
 * Ties the shared site-items hook to the home news request and the `Content` slice.
 */
import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getHome } from '../slice'

export const useContents = () =>
  useSiteItems(
    getHome,
    useSelector(({ Content }: RootState) => Content),
  )
