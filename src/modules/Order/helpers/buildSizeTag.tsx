import { LetterBadge } from '@/components/atoms/LetterBadge/LetterBadge'
import { TagColor, type TileTag } from '@/components/organisms/Tile/TileTags'
import type { OrderCartItem } from '../types/OrderCart'

/** Names the size of an ordered dish as the page of the dish does. */
export const buildSizeTag = ({
  portion,
  portionSize,
}: Pick<OrderCartItem, 'portion' | 'portionSize'>): TileTag[] =>
  portion || portionSize
    ? [
        {
          name: portionSize,
          icon: portion && <LetterBadge>{portion}</LetterBadge>,
          color: TagColor.DARK,
        },
      ]
    : []
