import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { getOwn } from '@/helpers/records/getOwn'
import { PaymentWord } from './followOrder'
import type { OpenOrder } from './OpenOrder'

const words: Record<string, PaymentWord> = {
  success: PaymentWord.COMPLETE,
  complete: PaymentWord.COMPLETE,
  error: PaymentWord.ERROR,
}

interface PaymentReturn<Order> {
  /** Nothing where this device knows of none. */
  order: Order | undefined
  /** The last part of the address. */
  callbackType: string
  /** Missing where the user's site has no such cart. */
  cartPath: string | undefined
  hear: (order: Order, word: PaymentWord) => unknown
  settle: () => Promise<unknown>
  /** Where else the order can be seen. */
  findPath: () => Promise<string | undefined>
}

/**
 * The payment page leads back here, and so may anybody else: the address proves nothing. It only has
 * the app ask what has become of a payment that was begun on this device.
 */
export const returnFromPayment = async <Order extends OpenOrder>({
  order,
  callbackType,
  cartPath,
  hear,
  settle,
  findPath,
}: PaymentReturn<Order>) => {
  if (!order) return appHistory.replace((cartPath && (await findPath())) ?? homePath)
  appHistory.replace(cartPath ?? homePath)
  hear(order, getOwn(words, callbackType.toLowerCase()) ?? PaymentWord.CANCEL)
  await settle()
}
