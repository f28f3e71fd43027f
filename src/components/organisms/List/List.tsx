import clsx from 'clsx'
import type { ComponentProps } from 'react'
import { getSelection } from './getSelection'
import styles from './List.module.css'
import type { ListItem } from './ListItem'
import { ListRow } from './ListRow'

interface ListProps<Item extends ListItem> extends Omit<ComponentProps<'ul'>, 'onChange'> {
  items: Item[]
  /** Gets the chosen items after a change: it is the page that keeps them. */
  onChange?: (selected: Item[], changedId: Item['id']) => void
}

/** Rows of a label and a value, which may lead to a page, be edited or be chosen. */
export const List = <Item extends ListItem>({
  items,
  onChange,
  className,
  ...others
}: ListProps<Item>) => (
  <ul {...others} className={clsx(styles.list, className)}>
    {items
      .filter(({ hide }) => !hide)
      .map(item => (
        <ListRow
          key={item.id}
          item={item}
          // Under another role than its own a list has no list items.
          role={others.role && 'none'}
          onChange={change => onChange?.(getSelection(items, item, change), item.id)}
        />
      ))}
  </ul>
)
