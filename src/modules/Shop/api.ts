import { getSiteId } from '@/helpers/core/getSiteId'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { SERVICE } from '@/helpers/modules/service'
import { getOwn } from '@/helpers/records/getOwn'
import { store } from '@/helpers/store/store'
import { pagePaths } from './config'

/** The way to the cart, with the number of things in it; nothing at sites that take no orders. */
const getBasketButtonInfo = () => {
  if (!moduleManager.getActiveModuleByServiceType(SERVICE.FOOD_ORDERS)) return
  const cart = getOwn(store.getState().Shop?.cart ?? {}, getSiteId() ?? '')
  return {
    linkTo: pagePaths.Cart,
    itemsCount: cart?.items.reduce((sum, { qty }) => sum + qty, 0),
  }
}

/** For those who know only the service. */
export const api = { getBasketButtonInfo }

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    'Food.Menus': typeof api
  }
}
