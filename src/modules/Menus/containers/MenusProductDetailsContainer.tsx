/*
 * Shows one product of a facility's menu for the day in the address. It needs two answers, the
 * list of food facilities and the menu, and takes the item from the first menu only.
 */
import { useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { PageLoader } from '../components/PageLoader/PageLoader'
import { MenusProductDetails } from '../components/ProductDetails/MenusProductDetails'
import { getMenuItem } from '../helpers/getMenuItem'
import { useFacilityOfPage } from './useFacilityOfPage'
import { useMenus } from './useMenus'

export const MenusProductDetailsContainer = () => {
  const { id = '', facilityId = '', date = '' } = useParams()
  const { facility, isMissing } = useFacilityOfPage()
  const { data, isAnswered, hasFailed, onRetry } = useMenus(decodePart(facilityId), date)
  const item = getMenuItem(data?.[0], decodePart(id))

  // Must come before the loaders: once the menu is answered without the item, waiting can't help.
  if (isMissing || (isAnswered && !item)) {
    return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  }
  // Here the retry is that of the facility list, below it is that of the menu.
  if (!facility.data) return <PageLoader {...facility} />
  if (!item) return <PageLoader data={item} hasFailed={hasFailed} onRetry={onRetry} />
  return <MenusProductDetails item={item} />
}
