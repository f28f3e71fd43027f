import type { Facility } from '@/modules/Facilities/types/Facility'
import type { OrderMenu } from './OrderMenu'

/** A menu, with the restaurant that cooks it. */
export interface MenuSelectorItem {
  menu: OrderMenu
  facility: Facility
}
