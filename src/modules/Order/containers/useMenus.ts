import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getMenus } from '../actions/getMenus'
import { readMenus } from '../helpers/readMenus'
import type { MenuType } from '../types/MenuType'

interface MenusOfDay {
  date: string
  /** Without one, all of them. */
  menuType?: MenuType
}

/** The menus of the user's site for a day: those known at once, and then the current ones. */
export const useMenus = ({ date, menuType }: MenusOfDay, isWanted = true) => {
  const siteId = useSiteId()
  const known = useSelector(({ Order }: RootState) =>
    Order?.menus.find(
      day => day.siteId === siteId && day.date === date && day.menuType === menuType,
    ),
  )
  const menus = known && readMenus(known.menus)
  return useKnown(getMenus, { siteId, date, menuType }, menus, isWanted && siteId !== '')
}
