/*
 * Shows the products of the facility in the address, once the list of food facilities has
 * confirmed it. Only then is OfFacility mounted, whose hooks fetch and filter the menu.
 */
import { useCurrency } from '@/helpers/core/useCurrency'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { PageLoader } from '../components/PageLoader/PageLoader'
import { MenusProductsList } from '../components/ProductsList/MenusProductsList'
import { useFacilityOfPage } from './useFacilityOfPage'
import { useMenuFiltering } from './useMenuFiltering'

const OfFacility = ({ facility }: { facility: Facility }) => (
  <MenusProductsList
    facility={facility}
    currency={useCurrency()}
    {...useMenuFiltering(facility.id)}
  />
)

export const MenusProductsListContainer = () => {
  const { facility, isMissing } = useFacilityOfPage()
  if (isMissing) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  if (!facility.data) return <PageLoader {...facility} />
  // Without the key, going to another facility would keep the chosen filters and the key they are
  // kept under.
  return <OfFacility key={facility.data.id} facility={facility.data} />
}
