import { menuPaths } from './menuPaths'

interface MenuAddress {
  facilityId: string
  strDate?: string
  moment?: string
}

/** Opens the shop at a facility, and at a day and a meal of it. */
export const getMenuPath = ({ facilityId, ...others }: MenuAddress) =>
  `${menuPaths.Shop}?${new URLSearchParams({ facilityId, ...others })}`
