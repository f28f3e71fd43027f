/*
 * Pairs a button with the filter dialog and holds the one state they share, whether the dialog is
 * open. The button sets it, and the dialog clears it on confirm or dismiss. The filters, the
 * choices and their handlers come from the page.
 */
import { useState } from 'react'
import type { FilterHandlers } from './Filter'
import { FilterButton, type FilterButtonProps } from './FilterButton'
import { FiltersModal, type FiltersModalProps } from './FiltersModal'

interface FiltersModalButtonProps
  extends Omit<FilterButtonProps, 'onClick'>,
    Omit<FiltersModalProps, 'isModalOpen' | 'setModalState' | keyof FilterHandlers> {
  /**
   * The names in FilterHandlers are omitted above; this one takes the place of handleChange and is
   * passed to the dialog under that name.
   */
  handleFilteringChange: FilterHandlers['handleChange']
}

/** For a page that places its filters itself: the button with its dialog. */
export const FiltersModalButton = ({
  filters,
  filtering,
  handleFilteringChange,
  onCommitFilter,
  onDismissModal,
  onResetModalFilters,
  ...button
}: FiltersModalButtonProps) => {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <FilterButton {...button} onClick={() => setIsOpen(true)} />
      <FiltersModal
        filters={filters}
        filtering={filtering}
        handleChange={handleFilteringChange}
        isModalOpen={isOpen}
        setModalState={setIsOpen}
        onCommitFilter={onCommitFilter}
        onDismissModal={onDismissModal}
        onResetModalFilters={onResetModalFilters}
      />
    </>
  )
}
