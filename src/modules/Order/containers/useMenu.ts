import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { useMenus } from './useMenus'

interface MenuAddress {
  facilityId: string
  menuId: number
  date: string
}

/** The menu that an address names, and no other one: the same dish may have another price there. */
export const useMenu = ({ facilityId, menuId, date }: MenuAddress) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const days = useSelector(({ Order }: RootState) => Order?.menus)
  const { data: menus, hasFailed, isAnswered, onRetry } = useMenus(date)
  // Until the answer comes, what was asked for another reason will do.
  const known = days
    ?.filter(day => day.siteId === siteId && day.date === date)
    .flatMap(day => day.menus)
  const data = (isAnswered ? menus : known)?.find(
    menu => menu.id === menuId && menu.facilityId === facilityId,
  )
  return { menu: { data, hasFailed, onRetry }, isAnswered }
}
