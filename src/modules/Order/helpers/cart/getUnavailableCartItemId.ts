import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import { getMenuItems } from '../getMenuItems'

/**
 * The lines that can't be ordered any more: each dish has its time, and some are sold out. Any part of
 * the day will do: a kitchen may open at noon, and midnight elsewhere is some hours late here.
 */
export const getUnavailableCartItemId = (
  { date, menuPortionItems }: OrderCart,
  menu: OrderMenu,
) => {
  const day = parseLocalDate(date)
  const dayAfter = new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1)
  const offered = getMenuItems(menu).filter(
    ({ isOrderable, startTime = Infinity, endTime = 0 }) =>
      isOrderable && startTime < dayAfter.getTime() && day.getTime() < endTime,
  )
  return menuPortionItems
    .filter(
      line =>
        !offered.some(
          ({ menuItemId, productPortions }) =>
            menuItemId === line.menuItemId &&
            productPortions.some(({ uomId }) => uomId === line.uomId),
        ),
    )
    .map(({ id }) => id)
}
