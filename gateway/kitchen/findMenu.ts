import { parse } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { getMenuDay } from '@/modules/Order/mockResponse/createMenus'
import { OrderMenu } from '@/modules/Order/types/OrderMenu'
import { Fault } from '../Fault.ts'
import type { World } from '../world.ts'
import { getMenus } from './getMenus.ts'

/** The menu of a call, as the app reads it. */
export const findMenu = (world: World, siteId: string, menuId: number) => {
  const menus = parse(listOf(OrderMenu), getMenus(world, siteId, getMenuDay(menuId)))
  const menu = menus.find(({ id }) => id === menuId)
  if (!menu?.isOrderable) throw new Fault(`Nothing can be ordered from menu ${menuId} at ${siteId}`)
  return menu
}
