/*
 * Turns one dish of the list into a tile, with its prices, its allergen warning and, on a menu
 * that can be ordered from, the cart buttons. Whether the menu is orderable decides two things
 * here: how the price is written and whether there are cart actions at all. The warning isn't
 * worked out here but read from the product, where useProducts has set it.
 */
import { AllergenWarningIcon } from '@/components/atoms/Icons/AllergenWarningIcon'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Tile } from '@/components/organisms/Tile/Tile'
import { TagColor } from '@/components/organisms/Tile/TileTags'
import { TileVariant } from '@/components/organisms/Tile/TileVariant'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { MenuCartActionsContainer } from '../../containers/cart/MenuCartActionsContainer'
import { withLang } from '../../context/withLang'
import { buildVegeSticker } from '../../helpers/buildVegeSticker'
import { getFormattedPricesForViewable } from '../../helpers/getFormattedPricesForViewable'
import type { OrderMenu } from '../../types/OrderMenu'
import type { ProductListItem } from '../../types/ProductListItem'

interface ProductTileProps {
  menu: OrderMenu
  /** The page of the dish. */
  linkPath: string
  /**
   * Its showAllergensWarning depends on the allergens the guest avoids, so the same dish can come
   * with or without it.
   */
  product: ProductListItem
  currency?: string
  promotionalPrice?: number
  /** Where things are scanned. */
  openScanner?: () => void
}

const View = ({
  menu,
  linkPath,
  product,
  currency,
  promotionalPrice,
  openScanner,
  label,
  languageCode,
}: ProductTileProps & LangProps<'Order', 'ProductTile'>) => {
  // The helper for menus that are only viewed gets the whole product and the label function, not
  // just the one price.
  const price = menu.isOrderable
    ? getPrice(product.price, languageCode, currency)
    : getFormattedPricesForViewable({ ...product, languageCode, currency, label })
  // A promotional price of 0 becomes undefined here and so counts as no promotion. With a price of
  // 5 and a promotional price of 4, the tile shows 4 and strikes 5 through; without a discount
  // text, the price stands alone and nothing is struck through.
  const discountPrice = getPrice(promotionalPrice || undefined, languageCode, currency)
  return (
    <Tile
      variant={TileVariant.BIG}
      linkPath={linkPath}
      title={product.title}
      description={product.description}
      image={<DishPicture address={product.imageUrl} />}
      childText={discountPrice || price}
      strikethroughChildText={discountPrice && price}
      stickers={buildVegeSticker(product, label)}
      chips={
        product.showAllergensWarning
          ? [
              {
                name: label('Ref: Allergens'),
                icon: <AllergenWarningIcon title={label('Ref: Presence of allergen')} />,
                color: TagColor.DANGER,
              },
            ]
          : []
      }
    >
      {menu.isOrderable && (
        <MenuCartActionsContainer
          menu={menu}
          menuItemId={product.menuItemId}
          name={product.title}
          openScanner={openScanner}
        />
      )}
    </Tile>
  )
}

/** A dish in the list of its menu. */
export const ProductTile = withLang(['ProductTile'])(View)
