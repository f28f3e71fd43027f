import { useSelector } from 'react-redux'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getMenus } from '../slice'

/** What a facility cooks on a day, and no other one: the first menu counts. */
export const useMenus = (facilityId: string, date: string) => {
  const known = useSelector(({ Menus }: RootState) =>
    Menus?.menus.find(menu => menu.facilityId === facilityId && menu.date === date),
  )
  return useKnown(getMenus, { facilityId, menuDate: date }, known?.menus)
}
