import { isQuantityControlProps } from './isQuantityControlProps'
import { ListControlType } from './ListControlType'
import type { ListItem } from './ListItem'

/** What a control says of its row after a click. */
export interface ControlChange {
  checked?: boolean
  quantity?: number
}

const isChecked = ({ control }: ListItem) =>
  control && !isQuantityControlProps(control.props) && control.props.checked

/** The chosen rows after a change of one of them. */
export const getSelection = <Item extends ListItem>(
  items: Item[],
  changed: Item,
  { checked, quantity }: ControlChange,
): Item[] => {
  switch (changed.control?.type) {
    case ListControlType.RADIO:
      return [changed]
    case ListControlType.CHECKBOX:
      return items.filter(item => (item === changed ? checked : isChecked(item)))
    default:
      return items
        .map(item => (item === changed ? { ...item, quantity } : item))
        .filter(item => item.quantity)
  }
}
