import type { OrderMenuItem } from './OrderMenuItem'

/** A dish as the list of a menu shows it, in its usual portion. */
export interface ProductListItem
  extends Pick<OrderMenuItem, 'menuItemId' | 'description' | 'price' | 'viewablePrices'> {
  /** Of this entry alone: a menu may name the same dish twice. */
  id: string
  title: string
  imageUrl: string
  calories?: number
  isVegan: boolean
  isVegetarian: boolean
  isMindful: boolean
  moment: string
  category: string
  subCategory?: string
  /** The kinds that it contains. */
  allergens: string[]
  /** It contains what the user can't eat. */
  showAllergensWarning?: boolean
}
