/*
 * Routes the three pages of the module: the food facilities, the products of one facility and the
 * details of one product. The last two look up their facility in the list of food facilities by
 * the id in the address, so they depend on that list as well as on the menu. Both first rule out
 * what can't be found, then show a loader while data is lacking, and only then the content.
 */
import { Route, useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { isSameId } from '@/helpers/records/findById'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'
import { FoodFacilitiesList } from '../components/FoodFacilitiesList/FoodFacilitiesList'
import { PageLoader } from '../components/PageLoader/PageLoader'
import { MenusProductDetails } from '../components/ProductDetails/MenusProductDetails'
import { MenusProductsList } from '../components/ProductsList/MenusProductsList'
import { modulePath, pagePaths } from '../config'
import { keptFields, menusReducer } from '../slice'
import { useFoodFacilities } from './useFoodFacilities'
import { useMenuFiltering } from './useMenuFiltering'
import { useMenus } from './useMenus'

const FoodFacilitiesListContainer = () => (
  <FoodFacilitiesList foodFacilities={useFoodFacilities()} />
)

/** The facility that the address names, if it belongs to the user's site. */
const useFacilityOfPage = () => {
  const id = decodePart(useParams().facilityId ?? '')
  const { data, hasFailed, isAnswered, onRetry } = useFoodFacilities()
  const facility = data?.find(other => isSameId(other.id, id))
  // Before the list is answered, a facility that isn't found may still turn up, so it counts as
  // missing only afterwards. Until then the callers get `data: undefined` and show a loader.
  return { facility: { data: facility, hasFailed, onRetry }, isMissing: isAnswered && !facility }
}

/**
 * Searches the sections of all parts of the day and gives the first item with exactly this id: a
 * dish at both lunch and dinner yields the entry that comes first. Without a menu, `?.` ends the
 * whole chain and the result is undefined.
 */
const getMenuItem = (menu: FacilityMenu | undefined, id: string) =>
  menu?.dayparts
    .flatMap(({ sections }) => sections.flatMap(({ items }) => items))
    .find(item => item.id === id)

const MenusProductDetailsContainer = () => {
  const { id = '', facilityId = '', date = '' } = useParams()
  const { facility, isMissing } = useFacilityOfPage()
  const { data, isAnswered, hasFailed, onRetry } = useMenus(decodePart(facilityId), date)
  const item = getMenuItem(data?.[0], decodePart(id))

  // Either answer is enough to give up: a facility that isn't in the list, or a menu that has come
  // without the item.
  if (isMissing || (isAnswered && !item)) {
    return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  }
  // The loader of the facility goes first and retries the list; the next one retries the menu.
  if (!facility.data) return <PageLoader {...facility} />
  if (!item) return <PageLoader data={item} hasFailed={hasFailed} onRetry={onRetry} />
  return <MenusProductDetails item={item} />
}

/**
 * A component of its own, because its hooks need the id of a known facility and can't be called
 * after the early returns of MenusProductsListContainer.
 */
const OfFacility = ({ facility }: { facility: Facility }) => (
  <MenusProductsList
    facility={facility}
    currency={useCurrency()}
    {...useMenuFiltering(facility.id)}
  />
)

const MenusProductsListContainer = () => {
  const { facility, isMissing } = useFacilityOfPage()
  if (isMissing) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  if (!facility.data) return <PageLoader {...facility} />
  // The key mounts the component anew for another facility, so that the choice held in the state
  // of useMenuFiltering doesn't carry over.
  return <OfFacility key={facility.data.id} facility={facility.data} />
}

const MenusRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={FoodFacilitiesListContainer} />
    <Route path={pagePaths.ProductsList} component={MenusProductsListContainer} />
    <Route path={pagePaths.ProductDetails} component={MenusProductDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Menus', menusReducer, keptFields)(MenusRouter)
