/*
 * Draws a dialog with one radio button for each geography and a button that confirms the choice.
 * It keeps no state: the caller owns the selection, gets each pick through `onSelect`, and acts on
 * it only when `onSubmit` comes.
 */
import { Button } from '@/components/atoms/Button/Button'
import { Modal } from '@/components/molecules/Modal/Modal'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import type { Label } from '@/helpers/languages/types'
import type { Geography } from '@/helpers/store/sharedReducer'

interface GeographyModalProps {
  isOpen: boolean
  geographies: Geography[]
  /**
   * With undefined, or a code that is not in the list, no radio button is checked.
   */
  selection: string | undefined
  /**
   * Gets the code of the first changed item; a change that brings no item is ignored.
   */
  onSelect: (code: string) => void
  onSubmit: () => void
  onDismiss: () => void
  label: Label<'Region' | 'Validate'>
}

const GeographyModal = ({
  isOpen,
  geographies,
  selection,
  onSelect,
  onSubmit,
  onDismiss,
  label,
}: GeographyModalProps) => (
  <Modal
    id="geography_modal"
    title={label('Region')}
    isOpen={isOpen}
    onDismiss={onDismiss}
    footer={
      <Button fullWidth onClick={onSubmit}>
        {label('Validate')}
      </Button>
    }
  >
    <Modal.ColumnLayout>
      <List
        role="group"
        aria-label={label('Region')}
        items={geographies.map(({ code, name }) => ({
          id: code,
          label: name,
          control: {
            type: ListControlType.RADIO,
            props: { name: 'geography', value: code, checked: code === selection },
          },
        }))}
        onChange={([chosen]) => chosen && onSelect(chosen.id)}
      />
    </Modal.ColumnLayout>
  </Modal>
)

/**
 * Has to be the default export, because the selector loads this module with `import()` through
 * `onDemand`.
 */
export default GeographyModal
