/*
 * Ties the request for food facilities to what the store holds of them. The state may lack
 * `Menus`, hence the `?.`.
 */
import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getFoodFacilities } from '../slice'

export const useFoodFacilities = () =>
  useSiteItems(
    getFoodFacilities,
    useSelector(({ Menus }: RootState) => Menus?.foodFacilities),
  )
