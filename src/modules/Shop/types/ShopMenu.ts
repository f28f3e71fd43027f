import { array, boolean, type InferOutput, number, object, picklist, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { standardMoments } from '../config'

const NutritionFact = object({
  key: picklist(['calories', 'fat', 'saturatedFat', 'carbohydrates', 'sugar', 'protein', 'sodium']),
  /** As the back end writes it, such as "64g". */
  value: string(),
})
export type NutritionFact = InferOutput<typeof NutritionFact>

const ShopModifierOption = object({
  id: string(),
  sourceSystemKey: text,
  name: plainText,
  price: number(),
  /** The names of those that it contains. */
  allergens: array(string()),
  nutritionFacts: listOf(NutritionFact),
  minQty: number(),
  maxQty: number(),
})
export type ShopModifierOption = InferOutput<typeof ShopModifierOption>

const ShopModifierGroup = object({
  id: number(),
  sourceSystemKey: text,
  groupName: text,
  isRequired: boolean(),
  selectionLimit: number(),
  /** Whether several of the options can be chosen. */
  multiple: boolean(),
  type: picklist(['radio', 'checkbox', 'qtySelector']),
  options: listOf(ShopModifierOption),
})
export type ShopModifierGroup = InferOutput<typeof ShopModifierGroup>

const offer = {
  menuId: string(),
  facilityId: string(),
  /** Such as "2023-02-10". */
  strDate: string(),
  moment: picklist(standardMoments),
}

/** A dish as one facility sells it for one meal of one day. */
export const ShopMenuItem = object({
  ...offer,
  /** Of this dish for this meal; `menuItemId` is what the back end calls it. */
  id: string(),
  menuItemId: string(),
  /** By it one asks where the dish can be picked up. */
  pickupSpotReferenceId: text,
  name: plainText,
  description: plainText,
  ingredients: plainText,
  portionSize: text,
  /** Empty for a special one. */
  category: text,
  consumerPrice: number(),
  isOrderable: boolean(),
  allergens: array(string()),
  nutritionFacts: listOf(NutritionFact),
  thumbnailUrl: text,
  mainImgUrl: text,
  /** The unit in which it is sold. */
  uOMId: maybe(number()),
  modifiers: listOf(ShopModifierGroup),
})
export type ShopMenuItem = InferOutput<typeof ShopMenuItem>

/** What a facility sells for one meal of one day. */
export const ShopMenu = object({ ...offer, items: listOf(ShopMenuItem) })
export type ShopMenu = InferOutput<typeof ShopMenu>
