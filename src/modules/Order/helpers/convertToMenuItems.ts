/*
 * Narrows menus down to those that can be chosen and pairs each with its facility. A menu passes
 * first by its own content, day and type, then by the kind of its facility; the order of the menus
 * is kept.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'
import type { MenuSelectorItem } from '../types/MenuSelectorItem'
import { MenuType } from '../types/MenuType'
import type { OrderMenu } from '../types/OrderMenu'

const withFood: FacilityType[] = [
  FacilityType.FoodRetail,
  FacilityType.FoodNonRetail,
  FacilityType.ConferenceCatering,
]

/**
 * With MenuType.All both kinds pass; with Orderable only orderable menus do, and with another type
 * only those that are not.
 */
const isOffered = ({ isScanAndGo, isOrderable, date, dayParts }: OrderMenu, menuType: MenuType) =>
  dayParts.length > 0 &&
  // Nobody takes tomorrow's sandwich off the shelf.
  (!isScanAndGo || date === formatDay(new Date())) &&
  (menuType === MenuType.All || isOrderable === (menuType === MenuType.Orderable))

/** The menus between which one can choose, each with its restaurant. */
export const convertToMenuItems = (
  menus: OrderMenu[],
  facilities: Facility[],
  menuType: MenuType,
): MenuSelectorItem[] =>
  menus
    .filter(menu => isOffered(menu, menuType))
    .flatMap(menu => {
      // A menu whose facility is not in the list drops out.
      const facility = facilities.find(({ id }) => id === menu.facilityId)
      const isServed = facility && withFood.includes(getFacilityType(facility))
      return isServed ? [{ menu, facility }] : []
    })
