/*
 * Wraps the one stored map in a record under its site's id, as useKnownOfSite takes it, or passes
 * undefined without a map.
 */
import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getSuppliers } from '../actions/getSuppliers'

export const useSuppliers = () => {
  const { siteId = '', siteSuppliers } = useSelector(({ Suppliers }: RootState) => Suppliers) ?? {}
  return useKnownOfSite(getSuppliers, siteSuppliers && { [siteId]: siteSuppliers })
}
