/*
 * Offers the portions of a dish as cards of which one can be chosen. The choice itself is kept by
 * the caller: the marked card follows selectedPortion, and a click just reports the portionId. A
 * card shows the size and price in one text, and a badge if the portion has a short name.
 */
import { LetterBadge } from '@/components/atoms/LetterBadge/LetterBadge'
import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import { portionPrice } from '../../helpers/portionPrice'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { ProductPortion } from '../../types/ProductPortion'

interface MenuServingSizeProps {
  menuItem: OrderMenuItem
  /**
   * No card is marked while this is undefined. Once one is, preventUnselect keeps the user from
   * ending up without a size.
   */
  selectedPortion: ProductPortion | undefined
  languageCode: string
  currency?: string
  onPortionSelected: (portionId: string) => void
}

/** The sizes in which a dish is sold. */
export const MenuServingSize = ({
  menuItem,
  selectedPortion,
  languageCode,
  currency,
  onPortionSelected,
}: MenuServingSizeProps) => (
  <MultiCardSelect
    options={menuItem.productPortions.map(portion => ({
      value: portion.portionId,
      label: portion.portionSize + portionPrice(portion, menuItem, languageCode, currency),
      icon: portion.portion && <LetterBadge>{portion.portion}</LetterBadge>,
    }))}
    values={selectedPortion ? [selectedPortion.portionId] : []}
    isMultiple={false}
    preventUnselect
    isBoldLabel={false}
    columns={2}
    onChange={({ value }) => onPortionSelected(value)}
  />
)
