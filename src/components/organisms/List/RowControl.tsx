/*
 * Renders the control of a row and passes its changes up without the first argument of its
 * callbacks. Type and settings are typed apart, so each is checked: the settings first, then the
 * type that must go with them.
 */
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Radio } from '@/components/atoms/Radio/Radio'
import { QuantitySetter } from '@/components/molecules/QuantitySetter/QuantitySetter'
import type { ControlChange } from './getSelection'
import { isQuantityControlProps } from './isQuantityControlProps'
import styles from './List.module.css'
import { ListControlType } from './ListControlType'
import type { ListItemControl } from './ListItem'

interface RowControlProps extends ListItemControl {
  id: string
  disabled?: boolean
  onChange: (change: ControlChange) => void
}

/** Shows nothing when the settings are those of another type of control. */
export const RowControl = ({ type, props, id, disabled, onChange }: RowControlProps) => {
  if (isQuantityControlProps(props)) {
    return (
      type === ListControlType.QUANTITY && (
        <div aria-live="polite" className={styles.control}>
          <QuantitySetter {...props} onChange={(_, change) => onChange(change)} />
        </div>
      )
    )
  }
  // Settings without a minimum got this far, so a quantity control can't be built from them.
  if (type === ListControlType.QUANTITY) return null

  // The `id` below is what the label in `RowArea` points to; without it a tap on the text would
  // not reach the control.
  const Control = type === ListControlType.RADIO ? Radio : Checkbox
  return (
    <div className={styles.control}>
      <Control {...props} id={id} disabled={disabled} onClick={(_, change) => onChange(change)} />
    </div>
  )
}
