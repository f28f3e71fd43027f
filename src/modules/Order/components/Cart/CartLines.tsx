/*
 * Shows the cart as one card: a headline with the count and the button to clear it, a notice for
 * each line that needs a new choice, then the lines themselves. Lines and draft come in as props,
 * and changes go back through callbacks that name the line by its id, so no copy of the cart is
 * kept here. The only state of its own is whether the question before clearing is open. A locked
 * cart disables the clear button and makes the whole stack inert, notices included.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { TrashCanIcon } from '@/components/atoms/Icons/TrashCanIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { TileStack } from '@/components/organisms/Tile/TileStack'
import { useFirstScreen } from '@/components/organisms/TilesList/useFirstScreen'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import { getLineDiscount } from '../../helpers/cart/getLineDiscount'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { getProductPath } from '../../helpers/getProductPath'
import { ModuleContext } from '../../types/ModuleContext'
import type { OrderCart, OrderCartItem } from '../../types/OrderCart'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderMenu } from '../../types/OrderMenu'
import { OrderHeadline } from '../OrderSummary/OrderHeadline'
import { CartItemTile } from './CartItemTile'
import { ClearCartAlert } from './ClearCartAlert'

interface CartLinesProps {
  cart: OrderCart
  menu: OrderMenu
  /** Something that was chosen with them has left the menu. */
  linesToRenew: OrderCartItem[]
  /**
   * As long as it is undefined, no promotional discounts are passed on to getLineDiscount.
   */
  draft?: OrderDraft
  currency?: string
  /** They are being ordered. */
  isLocked: boolean
  /**
   * Takes the id of the line, not the menuItemId, which only serves to build the path to the dish.
   */
  increase: (lineId: string) => void
  decrease: (lineId: string) => void
  clearCart: () => void
}

/**
 * Sorting works on a copy made by toSorted, so the array in the cart keeps its order. Ids are
 * compared as strings, which puts "10" before "9": the order is stable, not numeric.
 */
const View = ({
  cart: { menuPortionItems: lines },
  menu,
  linesToRenew,
  draft,
  currency,
  isLocked,
  increase,
  decrease,
  clearCart,
  label,
}: CartLinesProps & LangProps<'Order', 'OrderSummary'>) => {
  // Clearing takes two steps: the button only sets this, and clearCart is handed to the alert.
  const [isAsked, setIsAsked] = useState(false)
  // Caps the tiles after sorting, so a changed quantity doesn't alter which lines make the cut.
  // The headline count and the discounts still work from all lines, and notices aren't capped.
  const firstScreen = useFirstScreen()
  return (
    <Card>
      <OrderHeadline
        isCart
        productsCount={getMenuItemQuantity(lines)}
        suffix={
          <Button
            look={ButtonLook.TERTIARY}
            size={ButtonSize.SMALL}
            affix={TrashCanIcon}
            contentCenterAlign
            disabled={isLocked}
            onClick={() => setIsAsked(true)}
          >
            {label('Ref: Clear')}
          </Button>
        }
      />
      <TileStack inert={isLocked}>
        {linesToRenew.map(({ id, name, menuItemId }) => (
          <Notification
            key={id}
            look={NotificationLook.ERROR}
            title={label('Ref: Option is gone', { replace: { dish: name } })}
            actions={[
              {
                children: label('Ref: Choose again'),
                // The line id goes into the path next to the dish, as it does for the tiles, so
                // that the page opens for this very line.
                onClick: () =>
                  appHistory.push(getProductPath(ModuleContext.ORDER, menu, menuItemId, id)),
              },
            ]}
          />
        ))}
        {lines
          // A line whose quantity changes goes to the end of the cart, but stays in its place here.
          .toSorted((a, b) => (a.id < b.id ? -1 : 1))
          .slice(0, firstScreen)
          .map(line => (
            <CartItemTile
              key={line.id}
              line={line}
              discount={getLineDiscount(line, lines, draft?.promotionalDiscountForItems)}
              currency={currency}
              linkPath={getProductPath(ModuleContext.ORDER, menu, line.menuItemId, line.id)}
              increase={() => increase(line.id)}
              decrease={() => decrease(line.id)}
            />
          ))}
      </TileStack>
      <ClearCartAlert isOpen={isAsked} onClose={() => setIsAsked(false)} clearCart={clearCart} />
    </Card>
  )
}

/** The dishes of the cart, each with the way to more, fewer or another version of it. */
export const CartLines = withLang(['OrderSummary'])(View)
