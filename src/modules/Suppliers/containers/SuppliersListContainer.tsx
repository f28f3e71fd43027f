/*
 * Translates the state of the request for the list: neither failed nor answered means it is
 * loading.
 */
import { SuppliersList } from '../components/SuppliersList/SuppliersList'
import { useSuppliers } from './useSuppliers'

export const SuppliersListContainer = () => {
  const { data, hasFailed, isAnswered, onRetry } = useSuppliers()
  return <SuppliersList suppliers={data} isLoading={!hasFailed && !isAnswered} onReload={onRetry} />
}
