import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getAll } from '../actions/getAll'

export const useFacilities = () =>
  useSiteItems(
    getAll,
    useSelector(({ Facilities }: RootState) => Facilities),
  )
