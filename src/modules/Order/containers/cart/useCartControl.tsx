import { useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import {
  decreaseCartItemQuantity,
  increaseCartItemQuantity,
  removeItemsFromCart,
} from '../../actions/cartActions'
import { increaseItem } from '../../actions/increaseItem'
import { CartQuestionAlert } from '../../components/MenuCartActions/CartQuestionAlert'
import { isCartAnotherContext } from '../../helpers/cart/isCartAnotherContext'
import { getProductPath } from '../../helpers/getProductPath'
import { isMenuRead } from '../../helpers/isMenuRead'
import { CartQuestion } from '../../types/CartQuestion'
import type { DishChoice } from '../../types/DishChoice'
import { ModuleContext } from '../../types/ModuleContext'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'

/** Adds dishes of a menu to the cart and takes them out, and asks first where it has to. */
export const useCartControl = (menu: OrderMenu) => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const [asked, setAsked] = useState<{ question: CartQuestion; menuItemId: number }>()

  const isLocked = useSelector(({ Order }: RootState) => !isMenuRead(Order, menu))

  const ask = (question: CartQuestion, { menuItemId }: OrderMenuItem) =>
    setAsked({ question, menuItemId })
  const openDish = ({ menuItemId }: Pick<OrderMenuItem, 'menuItemId'>) =>
    appHistory.push(getProductPath(ModuleContext.ORDER, menu, menuItemId))

  /** Whether the dish can join what is in the cart. */
  const fits = (menuItem: OrderMenuItem) => {
    const { Core, Order } = getState()
    const siteId = Core.context.site?.id ?? ''
    const isStrange = Order?.cart && isCartAnotherContext(Order.cart, { siteId, menu, menuItem })
    if (isStrange) ask(CartQuestion.CLEAR, menuItem)
    return !isStrange
  }

  return {
    /** Nothing can be added: nobody knows what is in the dishes today. */
    isLocked,
    fits,
    ask,
    openDish,
    /** Says whether the dish has got into the cart. */
    add: (menuItem: OrderMenuItem, choice?: DishChoice) => {
      const isAdded = fits(menuItem)
      if (isAdded) dispatch(increaseItem({ menu, menuItem, choice }))
      return isAdded
    },
    increase: (lineId: string) => dispatch(increaseCartItemQuantity(lineId)),
    remove: (lineId: string) => dispatch(decreaseCartItemQuantity(lineId)),
    alert: asked && (
      <CartQuestionAlert
        question={asked.question}
        clearCart={() => {
          // What was written for this kitchen stays known: it may be an allergy.
          const lines = getState().Order?.cart?.menuPortionItems ?? []
          dispatch(removeItemsFromCart(lines.map(({ id }) => id)))
        }}
        openDish={() => openDish(asked)}
        onDidDismiss={() => setAsked(undefined)}
      />
    ),
  }
}
