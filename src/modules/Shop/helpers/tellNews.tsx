/*
 * Sets up the shared teller for the shop's orders, with its paths, its texts and its way to find
 * the order that was placed. The teller gets functions for what depends on the moment, so that
 * they read the state when they are called.
 */
import type { LangProps } from '@/helpers/languages/types'
import { store } from '@/helpers/store/store'
import { createTeller } from '@/modules/Core/context/orders/createTeller'
import { modulePath, pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { ShopNotice } from '../types/ShopNotice'
import { hasOther } from './hasOther'
import { shopNoticeTexts } from './shopNoticeTexts'
import { writePickup } from './writePickup'

/**
 * Both components may use the key 'Ref: Body', but each reads it from its own page.
 */
const Confirmed = withLang(['Success'])(({ label }: LangProps<'Shop', 'Success'>) =>
  label('Ref: Body'),
)
const Notice = withLang(['Failed'])(
  ({ text, label }: { text: keyof typeof shopNoticeTexts } & LangProps<'Shop', 'Failed'>) =>
    label(shopNoticeTexts[text]),
)

/** Says what has become of an order, or why there is none, where the user is by then. */
export const tellNews = createTeller<ShopNotice, SentShopOrder>({
  cartPaths: [pagePaths.Cart, pagePaths.OrderFailed],
  returnPath: `${modulePath}/checkout`,
  successPath: pagePaths.OrderSuccess,
  getPlaced: () => store.getState().Shop?.placed,
  // Without a sub-cart there is no pickup to describe, so the text is empty.
  writePickup: ({ subCart }) => (subCart ? writePickup(subCart) : ''),
  hasOther,
  failedPath: pagePaths.OrderFailed,
  failures: [ShopNotice.FAILED, ShopNotice.REFUSED, ShopNotice.DECLINED, ShopNotice.PAID_IN_VAIN],
  // PLACED has to be handled first, as shopNoticeTexts has no entry for it.
  Text: ({ news }) => (news === ShopNotice.PLACED ? <Confirmed /> : <Notice text={news} />),
  showAtCart: news => news === ShopNotice.GONE,
})
