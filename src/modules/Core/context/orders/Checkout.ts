import type { createCheckout } from '@/helpers/orders/createCheckout'
import type { OpenOrder } from '@/helpers/orders/OpenOrder'

/** That of any cart, for those who need not know what is in it. */
export type Checkout = Omit<ReturnType<typeof createCheckout<OpenOrder>>, 'order' | 'draft'>
