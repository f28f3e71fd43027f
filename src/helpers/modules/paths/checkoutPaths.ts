import { getModulePath } from '../getModulePath'

const checkout = 'checkout/:id/:callbackType'

/** Where the payment page leads back to. The app knows them before it knows the modules. */
export const checkoutPaths = {
  Order: `${getModulePath('Order')}/${checkout}`,
  Shop: `${getModulePath('Shop')}/${checkout}`,
} as const
