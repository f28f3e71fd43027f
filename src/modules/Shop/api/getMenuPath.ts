import { pagePaths } from '../config'
import type { ShopMenuItem } from '../types/ShopMenu'

type MenuAddress = Pick<ShopMenuItem, 'facilityId'> &
  Partial<Pick<ShopMenuItem, 'strDate' | 'moment'>>

/** Opens the shop at a facility, and at a day and a meal of it. */
export const getMenuPath = ({ facilityId, ...others }: MenuAddress) =>
  `${pagePaths.ProductsList}?${new URLSearchParams({ facilityId, ...others })}`
