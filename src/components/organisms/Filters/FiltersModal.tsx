/*
 * Shows filters in a dialog whose footer decides what becomes of the choices. The controls report
 * changes through the handlers they are given; confirming calls the commit handler, dismissing
 * calls the dismiss handler, and both then close the dialog. Reset calls its own handler and
 * leaves the dialog open. The open state belongs to the caller.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Modal } from '@/components/molecules/Modal/Modal'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Filter, type FilterHandlers } from './Filter'
import type { FilterDefinition } from './FilterDefinition'
import type { Filtering } from './Filtering'
import styles from './Filters.module.css'

export interface FiltersModalProps extends FilterHandlers {
  filters: FilterDefinition[]
  filtering: Filtering
  isModalOpen: boolean
  setModalState: (isOpen: boolean) => void
  onCommitFilter: () => void
  onDismissModal: () => void
  onResetModalFilters: () => void
}

const Dialog = ({
  filters,
  isModalOpen,
  setModalState,
  onCommitFilter,
  onDismissModal,
  onResetModalFilters,
  label,
  ...controls
}: FiltersModalProps & LangProps) => {
  // Without filters there is no dialog, even while isModalOpen is true. That state is left alone,
  // so the dialog appears once a filter arrives.
  if (!filters.length) return null

  const confirm = () => {
    onCommitFilter()
    setModalState(false)
  }
  // In useFilters, onDismissModal empties the pending choices. Closing without it would leave them
  // in place, and the controls would still show them when the dialog opens again.
  const dismiss = () => {
    onDismissModal()
    setModalState(false)
  }

  return (
    <Modal
      id="filters_modal"
      isOpen={isModalOpen}
      title={label('Filters', capitalize)}
      onDismiss={dismiss}
      footer={
        <>
          <Button onClick={confirm}>{label('confirm', capitalize)}</Button>
          <Button look={ButtonLook.TERTIARY} onClick={onResetModalFilters}>
            {label('reset', capitalize)}
          </Button>
        </>
      }
    >
      <Modal.ColumnLayout>
        <div className={styles.column}>
          {filters.map(filter => (
            <Filter key={filter.id} filter={filter} label={label} {...controls} />
          ))}
        </div>
      </Modal.ColumnLayout>
    </Modal>
  )
}

/** The filters that wait for a confirmation. */
export const FiltersModal = withModuleLang()(Dialog)
