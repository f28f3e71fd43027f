/*
 * Passes the fetched state on whole, so the list itself deals with loading and failure.
 */
import { FoodFacilitiesList } from '../components/FoodFacilitiesList/FoodFacilitiesList'
import { useFoodFacilities } from './useFoodFacilities'

export const FoodFacilitiesListContainer = () => (
  <FoodFacilitiesList foodFacilities={useFoodFacilities()} />
)
