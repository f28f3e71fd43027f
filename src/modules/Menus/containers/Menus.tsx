import { Route, useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FoodFacilitiesList } from '../components/FoodFacilitiesList/FoodFacilitiesList'
import { PageLoader } from '../components/PageLoader/PageLoader'
import { MenusProductDetails } from '../components/ProductDetails/MenusProductDetails'
import { MenusProductsList } from '../components/ProductsList/MenusProductsList'
import { modulePath, pagePaths } from '../config'
import { getMenuItem } from '../helpers/getMenuItem'
import { keptFields, menusReducer } from '../slice'
import { useFacilityOfPage } from './useFacilityOfPage'
import { useFoodFacilities } from './useFoodFacilities'
import { useMenuFiltering } from './useMenuFiltering'
import { useMenus } from './useMenus'

const FoodFacilitiesListContainer = () => (
  <FoodFacilitiesList foodFacilities={useFoodFacilities()} />
)

const MenusProductDetailsContainer = () => {
  const { id = '', facilityId = '', date = '' } = useParams()
  const { facility, isMissing } = useFacilityOfPage()
  const { data, isAnswered, hasFailed, onRetry } = useMenus(decodePart(facilityId), date)
  const item = getMenuItem(data?.[0], decodePart(id))

  if (isMissing || (isAnswered && !item)) {
    return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  }
  if (!facility.data) return <PageLoader {...facility} />
  if (!item) return <PageLoader data={item} hasFailed={hasFailed} onRetry={onRetry} />
  return <MenusProductDetails item={item} />
}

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
