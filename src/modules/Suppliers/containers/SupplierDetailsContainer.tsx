/*
 * Gives the details page the id from the route and the suppliers from useSuppliers.
 */
import { useParams } from 'wouter'
import { SupplierDetails } from '../components/SupplierDetails/SupplierDetails'
import { useSuppliers } from './useSuppliers'

export const SupplierDetailsContainer = () => (
  <SupplierDetails id={useParams().id ?? ''} suppliers={useSuppliers()} />
)
