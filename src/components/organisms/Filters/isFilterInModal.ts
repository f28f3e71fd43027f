/*
 * Decides by position, and for one position also by screen size, whether a filter belongs in the
 * dialog.
 */
import type { FilterDefinition } from './FilterDefinition'
import { FilterPosition } from './FilterPosition'

export const isFilterInModal = ({ position }: FilterDefinition, isSmallScreen: boolean) =>
  position === FilterPosition.ALWAYS_IN_MODAL ||
  (position === FilterPosition.MODAL_ON_MOBILE && isSmallScreen)
