import { moduleManager } from '@/helpers/modules/moduleManager'
import { SERVICE } from '@/helpers/modules/service'
import type { RootState } from '@/helpers/store/types'

/** What the module that takes the food orders says of its cart. */
export const getCartInfo = ({ Core: { services } }: RootState) =>
  services.list.some(({ name }) => name === SERVICE.FOOD_ORDER)
    ? moduleManager.getApi(SERVICE.FOOD_ORDER, 'getCartButtonInfo')()
    : undefined
