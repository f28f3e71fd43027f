import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Tile } from '@/components/organisms/Tile/Tile'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { buildSizeTag } from '../../helpers/buildSizeTag'
import { buildVegeSticker } from '../../helpers/buildVegeSticker'
import type { ChosenModifier } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import { MenuCartActions } from '../MenuCartActions/MenuCartActions'

interface CartItemTileProps {
  line: OrderCartItem
  /** What promotions take off the whole line. */
  discount: number
  currency?: string
  /** The page of the dish, where the line can be changed. */
  linkPath: string
  increase: () => void
  decrease: () => void
}

/** What is chosen of a dish, as people read it. */
const writeModifiers = (chosen: ChosenModifier[] = []) =>
  chosen
    .flatMap(({ displayText }) => displayText || [])
    .join(' ')
    .replace(/;$/, '')

const View = ({
  line,
  discount,
  currency,
  linkPath,
  increase,
  decrease,
  label,
  languageCode,
}: CartItemTileProps & LangProps<'Order', 'CartItemTile'>) => {
  const { id, name, description, portion, modifiers, img, price, quantity } = line
  const write = (amount: number) => getPrice(amount, languageCode, currency)
  const total = price * quantity
  const choice = writeModifiers(modifiers)
  return (
    <Tile
      data-testid={`CartItemTile-${id}`}
      title={name}
      description={choice || description}
      image={<DishPicture address={img} alt={name} />}
      // They are true of the dish alone: nobody knows whether an option is vegan.
      stickers={choice ? [] : buildVegeSticker(line, label)}
      tags={buildSizeTag(line)}
      linkPath={linkPath}
      childText={write(total - discount)}
      strikethroughChildText={discount > 0 && write(total)}
    >
      <MenuCartActions
        name={`${name} ${portion}`.trim()}
        quantity={quantity}
        add={increase}
        remove={decrease}
      />
    </Tile>
  )
}

/** A line of the cart. */
export const CartItemTile = withLang(['CartItemTile'])(View)
