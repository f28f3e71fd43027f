import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { appHistory } from '@/helpers/navigation/appHistory'
import { calculateCartItemId } from '../../helpers/calculateCartItemId'
import { getCurrentSiteCart } from '../../helpers/getCurrentSiteCart'
import { getProductPath } from '../../helpers/getProductPath'
import { getMissingGroups, renewOptions } from '../../helpers/options'
import type { CartChange } from '../../types/ShopAction'
import type { ChosenOptions, ShopCartItem } from '../../types/ShopCart'
import type { ShopMenuItem } from '../../types/ShopMenu'

export interface DishOfPage {
  menuItem: ShopMenuItem
  /** The line of the cart that the page is about: what is chosen here changes it. */
  cartItem: ShopCartItem | undefined
  optionsOfAddress: ChosenOptions
  change: (change: CartChange) => void
}

/** The page stays, and its address tells which line it is about. */
const showLine = (id: string) => appHistory.replace(getProductPath('cartItem', id))

/** What a dish is made of, as it is chosen on its page. */
export const useOptions = ({ menuItem, cartItem, optionsOfAddress, change }: DishOfPage) => {
  const [chosen, setChosen] = useState(optionsOfAddress)
  const isComplete = (choice: ChosenOptions) => getMissingGroups(menuItem, choice).length === 0
  const options = renewOptions(menuItem, cartItem && isComplete(chosen) ? cartItem.options : chosen)

  const choose = (next: ChosenOptions) => {
    setChosen(next)
    // What is in the cart may be ordered at any time: until the choice is complete, it stays as it was.
    if (!cartItem || !isComplete(next)) return
    const place = getCurrentSiteCart().items.findIndex(({ id }) => id === cartItem.id)
    change({
      type: 'CART_ITEM_REPLACE',
      replacedCartItemId: cartItem.id,
      replacementOptions: next,
    })
    const line = getCurrentSiteCart().items[place]
    if (line) showLine(line.id)
  }
  // The dish may have other options now than when it came into the cart.
  const complete = useEffectEvent(() => {
    if (cartItem && !equal(cartItem.options, options)) choose(options)
  })
  useEffect(() => complete(), [])

  const add = () => {
    change({ type: 'CART_ADD_ITEM', menuItem, options })
    showLine(calculateCartItemId(menuItem.id, options))
  }
  return { options, missing: getMissingGroups(menuItem, options), choose, add }
}
