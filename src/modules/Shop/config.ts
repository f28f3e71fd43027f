import { getModulePath } from '@/helpers/modules/getModulePath'
import { checkoutPaths } from '@/helpers/modules/paths/checkoutPaths'
import { menuPaths } from '@/helpers/modules/paths/menuPaths'

export const moduleId = 'Shop'
export const cacheVersion = '0.5'

export const modulePath = getModulePath(moduleId)

/** The first one that matches counts. */
export const pagePaths = {
  Module: modulePath,
  ProductsList: menuPaths.Shop,
  Cart: `${modulePath}/cart`,
  Checkout: checkoutPaths.Shop,
  OrderSuccess: `${modulePath}/order/success`,
  OrderFailed: `${modulePath}/order/failed`,
  OrdersList: `${modulePath}/orders`,
  OrderDetails: `${modulePath}/order/:id`,
  /** A "menuItem" with its id, or a "cartItem" with that of a line of the cart. */
  ProductDetails: `${modulePath}/:class/:id`,
} as const

/** The meals, each with the hour until which people look for it: 10.75 is 10:45. */
export const momentsConfig = {
  dailyMenu: { interestEnd: 24 },
  anytime: { interestEnd: 24 },
  breakfast: { interestEnd: 9 },
  morningBreak: { interestEnd: 10.75 },
  lunch: { interestEnd: 14.5 },
  afternoonBreak: { interestEnd: 17.5 },
  dinner: { interestEnd: 21.5 },
  supper: { interestEnd: 24 },
  nightMeal: { interestEnd: 5.5 },
} as const
export type Moment = keyof typeof momentsConfig
export const standardMoments = Object.keys(momentsConfig) as Moment[]

/** Where the back end names no limit. */
export const defaultValues = {
  maxProductQuantity: 10,
  maxModifierGroupQuantity: 9,
  maxModifierQuantity: 99,
}
