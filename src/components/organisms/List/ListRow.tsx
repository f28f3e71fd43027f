/*
 * Puts one row together: the text area, the control, the marks at its end and the edit dialog. A
 * click on the area opens the dialog, and the dialog's dismissal closes it again. What a control
 * reports goes straight up to the list.
 */
import { useId, useState } from 'react'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import { EditIcon } from '@/components/atoms/Icons/EditIcon'
import { EditDialog } from './EditDialog'
import type { ControlChange } from './getSelection'
import styles from './List.module.css'
import type { ListItem } from './ListItem'
import { RowArea } from './RowArea'
import { RowControl } from './RowControl'

interface ListRowProps {
  item: ListItem
  role?: string
  onChange: (change: ControlChange) => void
}

export const ListRow = ({ item, role, onChange }: ListRowProps) => {
  // Ties the area's label to the control and names the dialog's field. An item's own id would not
  // do, as two lists on a page may use the same one.
  const id = useId()
  // The dialog stays mounted while this is false, so its typed text can outlast a closing.
  const [isEditing, setIsEditing] = useState(false)
  const { control, path, action, edit, disabled } = item

  return (
    <li role={role} className={styles.row}>
      <RowArea id={id} item={item} onEdit={edit && (() => setIsEditing(true))} />
      {control && <RowControl {...control} id={id} disabled={disabled} onChange={onChange} />}
      {path && <ChevronRightIcon className={styles.mark} />}
      {(edit || action) && <EditIcon className={styles.mark} />}
      {edit && (
        <EditDialog
          {...edit}
          header={item.label}
          labelId={`${id}-label`}
          value={item.value}
          isOpen={isEditing}
          onDismiss={() => setIsEditing(false)}
        />
      )}
    </li>
  )
}
