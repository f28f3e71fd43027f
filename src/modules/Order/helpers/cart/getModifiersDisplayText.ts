import type { SelectedModifier } from '../../types/SelectedModifier'

/** Names what is chosen of a dish. It is what tells two lines of the same dish apart. */
export const getModifiersDisplayText = (selectedModifiers?: SelectedModifier[]) =>
  selectedModifiers?.map(({ displayText = '' }) => displayText).join('')
