/*
 * Draws one group of options as a list with radios, checkboxes or counters, depending on the type
 * of the group. It holds no state: the chosen options come in as quantities by option id, and each
 * change goes through changeOption and out through onChange as a new choice. Whether the group is
 * full decides what can still be added.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import type { ListItem, ListItemControl } from '@/components/organisms/List/ListItem'
import type { Label, TextKey } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { changeOption, isLimitReached } from '../../helpers/options'
import type { ChosenOptions } from '../../types/ShopCart'
import type { ShopModifierGroup, ShopModifierOption } from '../../types/ShopMenu'
import styles from './ProductDetails.module.css'

interface ModifiersProps {
  group: ShopModifierGroup
  options: ChosenOptions
  onChange: (options: ChosenOptions) => void
  label: Label<TextKey<'Shop', 'ProductDetails'>>
  languageCode: string
  currency?: string
}

const controls = {
  radio: ListControlType.RADIO,
  checkbox: ListControlType.CHECKBOX,
  qtySelector: ListControlType.QUANTITY,
}

/** The options of a group, with what they are chosen with. */
export const Modifiers = ({
  group,
  options,
  onChange,
  label,
  languageCode,
  currency,
}: ModifiersProps) => {
  const isFull = isLimitReached(group, options)
  const type = controls[group.type]

  // An option that was never chosen has no entry and counts as 0. Radios and checkboxes are
  // checked above 0, and the shared name makes the radios of a group one set.
  const getControl = ({ id, name, minQty, maxQty }: ShopModifierOption): ListItemControl => {
    const quantity = options[id] ?? 0
    if (type !== ListControlType.QUANTITY) {
      return { type, props: { name: `group-${group.id}`, checked: quantity > 0 } }
    }
    // In a full group the maximum drops to the present quantity, so one can go down but not up.
    // With 2 of one option and 1 of another, their maxima become 2 and 1, and that of an unchosen
    // option 0.
    return {
      type,
      props: {
        value: quantity,
        min: minQty,
        max: isFull ? quantity : maxQty,
        itemName: name,
        increaseLabel: label('add one'),
        decreaseLabel: label('remove one'),
      },
    }
  }
  // Only checkboxes are blocked by a full group, and never the chosen ones, or nobody could undo a
  // choice to make room. Radios stay open, as another choice replaces the present one.
  const toRow = (option: ShopModifierOption): ListItem => ({
    id: option.id,
    label: (
      <>
        {option.name}
        {option.allergens.length > 0 && (
          <span className={`bodySDefault ${styles.allergens}`}>{option.allergens.join(', ')}</span>
        )}
      </>
    ),
    value: option.price ? getPrice(option.price, languageCode, currency) : undefined,
    control: getControl(option),
    quantity: options[option.id],
    disabled: group.type === 'checkbox' && isFull && !options[option.id],
  })
  // The two kinds of control tell their news differently. A counter puts its new quantity in the
  // changed row, while for the others the new value is the opposite of what the options held
  // before the press: 1 becomes 0, nothing becomes 1.
  const change = (rows: ListItem[], changedId: ListItem['id']) => {
    const id = String(changedId)
    const toggled = options[id] ? 0 : 1
    const counted = rows.find(row => row.id === id)?.quantity ?? 0
    onChange(
      changeOption(group, options, id, type === ListControlType.QUANTITY ? counted : toggled),
    )
  }

  return (
    <Card
      title={{
        tag: TitleTag.H3,
        children: group.groupName,
        small: group.multiple ? (
          <span className={isFull ? 'warning' : undefined}>
            {label('Ref: max number of options that can be selected', {
              replace: { num: group.selectionLimit },
            })}
          </span>
        ) : (
          label('(one choice) (as in only one among several options)')
        ),
      }}
    >
      <List items={group.options.map(toRow)} onChange={change} />
    </Card>
  )
}
