import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { formatDay } from '@/helpers/dates/formatDay'
import type { RootState } from '@/helpers/store/types'
import { idleMoment } from '@/helpers/timers/idleMoment'
import { readMenus } from '../helpers/readMenus'

/** Long menus take a moment to read: better now than when somebody wants to see them. */
export const useMenusAhead = () => {
  const days = useSelector(({ Order }: RootState) => Order?.menus)
  useEffect(() => {
    const today = formatDay(new Date())
    for (const { date, menus } of days ?? []) {
      if (date === today) idleMoment().then(() => readMenus(menus))
    }
  }, [days])
}
