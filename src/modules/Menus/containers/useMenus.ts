import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getMenus } from '../actions/getMenus'

/** What a facility cooks on a day, and no other one: the first menu counts. */
export const useMenus = (facilityId: string, date: string) => {
  const known = useSelector(({ Menus }: RootState) =>
    Menus?.menus.find(menu => menu.facilityId === facilityId && menu.date === date),
  )
  return { data: known?.menus, ...useFetch(getMenus, { facilityId, menuDate: date }) }
}
