/*
 * Joins the scanner to the cart: codes from a link or the camera go to useArticles, which adds the
 * matching dish and remembers its ids. The tile inside the scanner is looked up in the cart by
 * those ids, so it follows changes of quantity and goes away with its line. The cart is also
 * priced here, since the discount on the tile comes from the draft.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScanOpening } from '@/components/organisms/QrCodeReader/QrCodeReader'
import { useCurrency } from '@/helpers/core/useCurrency'
import type { LangProps } from '@/helpers/languages/types'
import { CartItemTile } from '../../components/Cart/CartItemTile'
import { ProductScanner } from '../../components/ProductScanner/ProductScanner'
import { withLang } from '../../context/withLang'
import { getLineDiscount } from '../../helpers/cart/getLineDiscount'
import { getProductPath } from '../../helpers/getProductPath'
import { ModuleContext } from '../../types/ModuleContext'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { useCurrentCart } from '../cart/useCurrentCart'
import { useOrderDraft } from '../cart/useOrderDraft'
import { useArticles } from './useArticles'

interface ProductScannerContainerProps {
  menu: OrderMenu
  /** What can be scanned here. */
  menuItems: OrderMenuItem[]
  /** Of the article whose link has led here. */
  barcode?: string
  /** Whether the camera opens without a click. */
  isOpen?: ScanOpening
  setIsOpen?: (isOpen: boolean) => void
}

const Container = ({
  menu,
  menuItems,
  barcode,
  isOpen = false,
  setIsOpen,
  label,
}: ProductScannerContainerProps & LangProps<'Order', 'ProductsList'>) => {
  const { follow, scan, forget, last, control } = useArticles({ menu, menuItems, label })
  const currency = useCurrency()
  const cart = useCurrentCart()
  const { draft } = useOrderDraft()
  // Both ids have to match, because two portions of one dish share the menuItemId. Before anything
  // is added, last is undefined and no line is found.
  const line = cart?.menuPortionItems.find(
    ({ menuItemId, uomId }) => menuItemId === last?.menuItemId && uomId === last.uomId,
  )

  // Remembers the link already followed, in a ref so that no render is caused. If the effect runs
  // again with the same code, the dish would otherwise be added a second time.
  const followed = useRef<string>(undefined)
  // A code that matches no dish also counts as followed and opens the camera, so the user can go
  // on scanning after the error toast.
  const followLink = useEffectEvent((code: string) => {
    if (followed.current === code) return
    followed.current = code
    // The camera would cover the question whether to clear the cart.
    if (follow(code)) setIsOpen?.(true)
  })
  useEffect(() => {
    if (barcode) followLink(barcode)
  }, [barcode])

  return (
    <>
      <ProductScanner
        isOpen={isOpen}
        onDismiss={() => {
          // Without this, a code followed from a link but not yet seen by the camera would stay
          // marked as seen, and the first scan of that article after reopening would be swallowed.
          forget()
          setIsOpen?.(false)
        }}
        onScan={scan}
        hasCart={cart !== undefined}
      >
        {cart && line && (
          <CartItemTile
            line={line}
            discount={getLineDiscount(
              line,
              cart.menuPortionItems,
              draft?.promotionalDiscountForItems,
            )}
            currency={currency}
            linkPath={getProductPath(ModuleContext.ORDER, menu, line.menuItemId, line.id)}
            increase={() => control.increase(line.id)}
            decrease={() => control.remove(line.id)}
          />
        )}
      </ProductScanner>
      {control.alert}
    </>
  )
}

/** Lets people take things from a shelf and pay for what they have scanned. */
export const ProductScannerContainer = withLang(['ProductsList'])(Container)
