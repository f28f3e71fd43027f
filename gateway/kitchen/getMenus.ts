import { createMenus, type Menu } from '@/modules/Order/mockResponse/createMenus'
import type { World } from '../world.ts'

export const getDishes = ({ dayParts }: Menu) =>
  dayParts
    .flatMap(({ sections }) => sections)
    .flatMap(({ subSections, items }) => [...subSections.flatMap(part => part.items), ...items])

/** What is cooked at a site on a day. A dish that is sold out is still named, but an option is not. */
export const getMenus = (
  { kitchen }: World,
  siteId: string,
  date: string,
  getPictureUrl?: (name: string) => string,
) => {
  const menus = createMenus(siteId, date, getPictureUrl)
  for (const dish of menus.flatMap(getDishes)) {
    if (kitchen.soldOut.includes(dish.name)) dish.isOrderable = false
    for (const group of dish.productPortions.flatMap(({ modifiers }) => modifiers)) {
      group.modifierItems = group.modifierItems.filter(
        ({ name }) => !kitchen.soldOut.includes(name),
      )
    }
  }
  return menus
}
