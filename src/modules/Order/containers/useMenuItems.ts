import { useMemo } from 'react'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { convertToMenuItems } from '../helpers/convertToMenuItems'
import { useMenus } from './useMenus'
import { useMenuType } from './useMenuType'

interface MenuItemsOptions {
  date: string
  facilities: Facility[]
  /** The only restaurant that counts, if there is one. */
  facilityId?: string
  isWanted: boolean
}

/** The menus between which one can choose on a day. */
export const useMenuItems = ({ date, facilities, facilityId, isWanted }: MenuItemsOptions) => {
  const menuType = useMenuType()
  const { data: menus, ...fetching } = useMenus({ date, menuType }, isWanted)
  const data = useMemo(
    () =>
      menus &&
      convertToMenuItems(menus, facilities, menuType).filter(
        ({ facility }) => !facilityId || facility.id === facilityId,
      ),
    [menus, facilities, menuType, facilityId],
  )
  return { data, ...fetching }
}
