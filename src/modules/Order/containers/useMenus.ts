import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getMenus } from '../actions/getMenus'
import { getMenuType } from '../helpers/getMenuType'
import { useModuleContext } from './useModuleContext'

/** The menus of the user's site for a day: those known at once, and then the current ones. */
export const useMenus = (date: string, isWanted = true) => {
  const siteId = useSiteId()
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const menuType = getMenuType(services, useModuleContext())
  const known = useSelector(({ Order }: RootState) =>
    Order?.menus.find(
      day => day.siteId === siteId && day.date === date && day.menuType === menuType,
    ),
  )
  const args = { siteId, date, menuType }
  return { ...useKnown(getMenus, args, known?.menus, isWanted && siteId !== ''), menuType }
}
