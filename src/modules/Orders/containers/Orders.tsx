import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { SERVICE } from '@/helpers/modules/service'
import type { RootState } from '@/helpers/store/types'
import { ServiceNotFound } from '@/modules/Core/context/ServiceNotFound'
import { pagePaths } from '@/modules/Shop/config'

/** Serves the orders of a site whose only way to order is the shop: they are there. */
const Orders = () => {
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const menus = services?.find(({ name }) => name === SERVICE.FOOD_MENUS)
  // Where people can only look at the menus, there is nothing at the path of the orders.
  const hasShop = menus && getServingModule(menus, 'code') === 'Shop'
  return hasShop ? <Redirect to={pagePaths.OrdersList} replace /> : <ServiceNotFound />
}

export default Orders
