import { getModulePath } from '@/helpers/modules/getModulePath'
import { checkoutPaths } from '@/helpers/modules/paths/checkoutPaths'

export const moduleId = 'Order'
export const cacheVersion = '0.2'

export const modulePath = getModulePath(moduleId)
export const menuModulePath = getModulePath('Menu')
/** Below it lie the codes of places, which choose a restaurant before the menus are shown. */
export const orderMenuPrefix = `${modulePath}/menus/`

const products = '/:facilityId/:menuId/:date/products'
const product = '/product/:facilityId/:menuId/:date/:id/:cartItem'

/** The first one that matches counts. */
export const pagePaths = {
  Module: modulePath,
  MenuModule: menuModulePath,
  MenuListWithLocation: `${orderMenuPrefix}location/:locationId`,
  MenuListWithOutlet: `${orderMenuPrefix}outlet/:outletId`,
  MenuListWithOutletAndLocation: `${orderMenuPrefix}:locationId/:outletId`,
  MenuWithBarcode: `${modulePath}/scan/:locationId/:menuId/:barcode`,
  TableCheckInOutlet: `${modulePath}/check_in/outlet/:outletId`,
  ProductsList: modulePath + products,
  MenuProductsList: menuModulePath + products,
  ProductsListWithBarcode: `${modulePath}/:facilityId/:menuId/:date/:barcode/products`,
  ProductDetails: modulePath + product,
  MenuProductDetails: menuModulePath + product,
  Cart: `${modulePath}/cart`,
  OrderHistory: `${modulePath}/history`,
  OrderHistoryDetails: `${modulePath}/history/:id`,
  OrderSuccess: `${modulePath}/success`,
  OrderFail: `${modulePath}/fail`,
  Checkout: checkoutPaths.Order,
} as const

/** In the place of a cart line: the dish is looked at, no line is edited. */
export const noCartItem = 'no-cart'

export const defaultValues = { minCalories: 0, maxCalories: 1000 }
/** How many grams of CO2 a car gives off on ten metres. */
export const emissionsCarTripFactor = 2.32

export const selectedMenuFiltersCacheKey = `${moduleId}_menuSelector_filters`
export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`
export const selectedAllergensCacheKey = 'selected_allergens'
