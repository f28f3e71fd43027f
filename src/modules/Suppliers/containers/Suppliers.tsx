/*
 * Brings the module together: its routes, the containers behind them, and the reducer with its
 * kept fields. Both pages read through the same hook, which combines the request with the maps in
 * the store, so they agree on what is known.
 */
import { useSelector } from 'react-redux'
import { Route, useParams } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { SupplierDetails } from '../components/SupplierDetails/SupplierDetails'
import { SuppliersList } from '../components/SuppliersList/SuppliersList'
import { modulePath, pagePaths } from '../config'
import { getSuppliers, keptFields, suppliersReducer } from '../slice'

/**
 * Hands over the maps of all sites; the result is undefined while the store has no Suppliers
 * state.
 */
const useSuppliers = () =>
  useKnownOfSite(
    getSuppliers,
    useSelector(({ Suppliers }: RootState) => Suppliers?.siteSuppliers),
  )

const SupplierDetailsContainer = () => (
  <SupplierDetails id={useParams().id ?? ''} suppliers={useSuppliers()} />
)

const SuppliersListContainer = () => {
  const { data, hasFailed, isAnswered, onRetry } = useSuppliers()
  // Loading ends with an answer or with a failure, whichever comes, so a failed request shows the
  // message with "Reload" and not an endless wait.
  return <SuppliersList suppliers={data} isLoading={!hasFailed && !isAnswered} onReload={onRetry} />
}

const SuppliersRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={SuppliersListContainer} />
    <Route path={pagePaths.SupplierDetails} component={SupplierDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Suppliers', suppliersReducer, keptFields)(SuppliersRouter)
