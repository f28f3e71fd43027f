import type { Moment } from '../config'

export interface NutritionFact {
  key: 'calories' | 'fat' | 'saturatedFat' | 'carbohydrates' | 'sugar' | 'protein' | 'sodium'
  /** As the back end writes it, such as "64g". */
  value: string
}

export interface ShopModifierOption {
  id: string
  sourceSystemKey: string
  name: string
  price: number
  /** The names of those that it contains. */
  allergens: string[]
  nutritionFacts: NutritionFact[]
  minQty: number
  maxQty: number
}

export interface ShopModifierGroup {
  id: number
  sourceSystemKey: string
  groupName: string
  isRequired: boolean
  selectionLimit: number
  /** Whether several of the options can be chosen. */
  multiple: boolean
  type: 'radio' | 'checkbox' | 'qtySelector'
  options: ShopModifierOption[]
}

/** A dish as one facility sells it for one meal of one day. */
export interface ShopMenuItem {
  /** Of this dish for this meal; `menuItemId` is what the back end calls it. */
  id: string
  menuItemId: string
  menuId: string
  facilityId: string
  /** Such as "2023-02-10". */
  strDate: string
  moment: Moment
  /** By it one asks where the dish can be picked up. */
  pickupSpotReferenceId: string
  name: string
  description: string
  ingredients: string
  portionSize: string
  /** Empty for a special one. */
  category: string
  consumerPrice: number
  isOrderable: boolean
  allergens: string[]
  nutritionFacts: NutritionFact[]
  thumbnailUrl: string
  mainImgUrl: string
  /** The unit in which it is sold. */
  uOMId?: number
  modifiers: ShopModifierGroup[]
}

/** What a facility sells for one meal of one day. */
export interface ShopMenu
  extends Pick<ShopMenuItem, 'menuId' | 'facilityId' | 'strDate' | 'moment'> {
  items: ShopMenuItem[]
}
