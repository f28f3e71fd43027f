/*
 * Chooses the element that wraps a row's text by what the row does, and gives it the same content
 * and classes in each case. The order of the checks is the order of precedence: a path wins over
 * an action or edit, and these win over a control.
 */
import clsx from 'clsx'
import type { MouseEvent } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import styles from './List.module.css'
import { ListControlType } from './ListControlType'
import type { ListItem } from './ListItem'
import { RowText } from './RowText'

interface RowAreaProps {
  id: string
  item: ListItem
  onEdit?: () => void
}

/** Label and value, as what a tap anywhere on the row does: a link, a button, or its control's label. */
export const RowArea = ({ id, item, onEdit }: RowAreaProps) => {
  const { path, action, control, disabled, wrapLine } = item
  const className = clsx(styles.area, wrapLine && styles.stacked, disabled && styles.disabled)
  const text = <RowText {...item} id={id} />

  // With a path the action runs as the link's click handler, and `onEdit` is not used.
  if (path) {
    return (
      <Link to={path} className={className} onClick={action}>
        {text}
      </Link>
    )
  }
  if (action || onEdit) {
    const handleClick = (event: MouseEvent) => {
      action?.(event)
      onEdit?.()
    }
    return (
      <button type="button" className={className} disabled={disabled} onClick={handleClick}>
        {text}
      </button>
    )
  }
  // A quantity control gets no `id` in `RowControl`, so a label would have nothing to point at;
  // such a row falls through to the plain element.
  if (control && control.type !== ListControlType.QUANTITY) {
    return (
      <label htmlFor={id} className={className}>
        {text}
      </label>
    )
  }
  return <div className={className}>{text}</div>
}
