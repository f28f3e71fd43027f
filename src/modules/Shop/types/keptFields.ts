import { number, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { ShopCart } from './ShopCart'
import { SentShopOrder, ShopDraftOrder } from './ShopDraftOrder'
import { ShopMenu } from './ShopMenu'
import { ShopOrder } from './ShopOrder'
import type { ShopState } from './ShopState'

export const keptFields: KeptFields<ShopState> = {
  answers: { menus: listOf(ShopMenu), orders: recordOf(listOf(ShopOrder)) },
  own: {
    facilityViews: recordOf(number()),
    cart: recordOf(ShopCart),
    draftOrders: listOf(ShopDraftOrder),
    openOrders: listOf(SentShopOrder),
    placedId: string(),
  },
}
