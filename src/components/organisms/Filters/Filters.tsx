/*
 * Draws a list's filters in two places from one hook: a row on the page and a dialog. useFilters
 * splits them and supplies the handlers, and both places get the same filtering and change
 * handlers, so a choice takes the same path wherever its control stands. Whether the dialog is
 * open is the parent's state and is only passed through here.
 */
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Filter } from './Filter'
import styles from './Filters.module.css'
import { FiltersModal } from './FiltersModal'
import { type UseFiltersOptions, useFilters } from './useFilters'

interface FiltersProps extends UseFiltersOptions {
  isModalOpen: boolean
  setModalState: (isOpen: boolean) => void
  hideTitle?: boolean
}

const FiltersBlock = ({
  isModalOpen,
  setModalState,
  hideTitle = false,
  label,
  languageCode,
  ...options
}: FiltersProps & LangProps) => {
  // The props for the dialog, the title and the language are taken out above, so options carries
  // what the hook needs: filters, filtering and handleChange.
  const {
    filtering,
    visibleFilters,
    modalFilters,
    handleFilterChange,
    handleCalendarChange,
    onCommitFilter,
    onDismissModal,
    resetModalFilters,
  } = useFilters(options)
  // This filtering is the hook's merge of committed and pending choices, not the prop, so a
  // control in the dialog shows a choice before it is confirmed.
  const controls = { filtering, handleChange: handleFilterChange, handleCalendarChange }

  return (
    <>
      {visibleFilters.length > 0 && (
        <div className={styles.filters}>
          {!hideTitle && <Title tag={TitleTag.H2}>{label('Filters')}</Title>}
          <div className={styles.row}>
            {visibleFilters.map(filter => (
              <Filter
                key={filter.id}
                filter={filter}
                label={label}
                languageCode={languageCode}
                {...controls}
              />
            ))}
          </div>
        </div>
      )}
      <FiltersModal
        filters={modalFilters}
        isModalOpen={isModalOpen}
        setModalState={setModalState}
        onCommitFilter={onCommitFilter}
        onDismissModal={onDismissModal}
        onResetModalFilters={resetModalFilters}
        {...controls}
      />
    </>
  )
}

/** A list's filters, on the page and in their dialog. */
export const Filters = withModuleLang()(FiltersBlock)
