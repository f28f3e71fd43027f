import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getSuppliers } from '../actions/getSuppliers'

/** The suppliers of the user's site: the known ones at once, and then those of today. */
export const useSuppliers = () => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const suppliers = useSelector(({ Suppliers }: RootState) => Suppliers)
  return {
    ...useFetch(getSuppliers, { siteId }, siteId !== ''),
    data: suppliers?.siteId === siteId ? suppliers.siteSuppliers : undefined,
  }
}
