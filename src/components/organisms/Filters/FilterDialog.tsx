/*
 * Shows one filter's options as cards in a dialog and reports each choice at once, with no button
 * to confirm. A filter for one value closes the dialog with the choice; one for several leaves it
 * open for more. The caller owns both the filtering and whether the dialog is open.
 */
import { Modal } from '@/components/molecules/Modal/Modal'
import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import type { FilterHandlers } from './Filter'
import type { FilterDefinition } from './FilterDefinition'
import { type Filtering, getSelectedValues } from './Filtering'
import { getApplicableFilterOptions } from './getApplicableFilterOptions'

export interface FilterDialogProps extends Pick<FilterHandlers, 'handleChange'> {
  /** Its name is the title, which brings the button that closes the dialog. */
  filter: FilterDefinition & { name: string }
  filtering: Filtering
  isOpen: boolean
  onDismiss: () => void
}

/** The choice of one filter, for a page that opens it from a place of its own. */
export const FilterDialog = ({
  filter,
  filtering,
  isOpen,
  onDismiss,
  handleChange,
}: FilterDialogProps) => {
  const { id, name, multiple = false } = filter
  const options = getApplicableFilterOptions(filter, filtering)
  const selected = getSelectedValues(filtering, id)
  // Marked as chosen while the filter has no selected value; they are only shown, not reported.
  const defaults = options.filter(option => option.default).map(({ value }) => value)
  return (
    <Modal isOpen={isOpen} title={name} onDismiss={onDismiss}>
      <Modal.ColumnLayout>
        <MultiCardSelect
          columns={1}
          iconOnTheLeft
          reducedViewItemCount={Number.POSITIVE_INFINITY}
          options={options}
          values={selected.length > 0 ? selected : defaults}
          isMultiple={multiple}
          onChange={({ value, isSelected }) => {
            // In a single choice true is sent even if the card says it was unselected: a click on
            // the chosen card keeps the value and closes the dialog.
            handleChange(id, value, isSelected || !multiple)
            if (!multiple) onDismiss()
          }}
        />
      </Modal.ColumnLayout>
    </Modal>
  )
}
