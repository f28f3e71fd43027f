import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { readMenus } from '../helpers/readMenus'
import type { OrderMenu } from '../types/OrderMenu'
import { useMenus } from './useMenus'
import { useMenuType } from './useMenuType'

export interface MenuAddress {
  facilityId: string
  menuId: number
  date: string
}

const tenMinutes = 600_000

/**
 * The menu that an address names, and no other one: the same dish may have another price there. It
 * is read anew, unless what the page before has just read will do.
 */
export const useMenu = (
  { facilityId, menuId, date }: MenuAddress,
  { isReadAnew = true, isOfAnyType = false } = {},
) => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const menuType = useMenuType()
  const days = useSelector(({ Order }: RootState) => Order?.menus)
  const readings = useSelector(({ Order }: RootState) => Order?.menuReadings)
  const known = days?.filter(day => day.siteId === siteId && day.date === date) ?? []
  const isNamed = (menu: OrderMenu) => menu.id === menuId && menu.facilityId === facilityId
  const justRead = readings?.find(
    ({ readAt, menus }) =>
      Date.now() - readAt < tenMinutes &&
      known.some(day => day.menus === menus) &&
      readMenus(menus).some(isNamed),
  )

  const isWanted = isReadAnew || !justRead
  const {
    data: menus,
    hasFailed,
    isAnswered,
    onRetry,
  } = useMenus({ date, menuType: isOfAnyType ? undefined : menuType }, isWanted)
  useEffect(() => {
    if (hasFailed) dispatch({ type: 'MENUS_OUTDATED', siteId, date })
  }, [dispatch, hasFailed, siteId, date])

  // Until the answer comes, what was asked for another reason will do. One can only order from what
  // was read on this visit, so that comes first.
  const kept = justRead ? [justRead] : known
  const data = (isAnswered ? menus : kept.flatMap(day => readMenus(day.menus)))?.find(isNamed)
  return { menu: { data, hasFailed, onRetry }, isAnswered: isAnswered || !isWanted }
}
