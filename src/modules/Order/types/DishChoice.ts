import type { ProductPortion } from './ProductPortion'
import type { SelectedModifier } from './SelectedModifier'

/** How somebody wants a dish. */
export interface DishChoice {
  portion: ProductPortion
  selectedModifiers?: SelectedModifier[]
}
