/*
 * Writes a dish of the order module in the form in which the shop's back end sends an item.
 * Options and groups are converted along with it, and their ids are derived from the dish's id.
 * Numbers such as prices and grams become text where the back end has text.
 */
import { type AllergenKind, allergenNames } from '@/modules/Order/mockResponse/allergenNames'
import type { Dish } from '@/modules/Order/mockResponse/Dish'
import type { OptionGroup } from '@/modules/Order/mockResponse/options'

/**
 * With contains set to false, the list names what a dish is free of.
 */
const toAllergens = (kinds: AllergenKind[] = [], contains = true) =>
  kinds.map((kind, allergen) => ({ name: allergenNames[kind], contains, allergen }))

/**
 * Counts 9 kcal for a gram of fat and 4 for one of carbohydrates or protein: 10, 20 and 5 g give
 * '190'.
 */
const getCalories = (fat: number, carbohydrates: number, protein: number) =>
  String(9 * fat + 4 * carbohydrates + 4 * protein)

const toOption = (option: OptionGroup['options'][number], valueId: number, sortOrder: number) => {
  // Options state three values, not the six of a dish; without any they count as zero.
  const { price = 0, nutrition: [fat, carbohydrates, protein] = [0, 0, 0] } = option
  return {
    valueId,
    name: option.name,
    description: '',
    price,
    priceLabel: `EUR ${price.toFixed(2)}`,
    sortOrder,
    sourceSystemKey: `Option|${valueId}`,
    min: option.min ?? 0,
    max: option.max ?? 0,
    quantity: 0,
    storedFoodItemModifierValueId: 0,
    tax: 0,
    minimumQuantity: option.min ?? 0,
    maximumQuantity: option.max ?? 0,
    showPriceWay: 0,
    selected: false,
    isDefault: false,
    firstFree: false,
    allergens: toAllergens(option.allergens),
    calories: getCalories(fat, carbohydrates, protein),
    fat: `${fat}g`,
    carbohydrates: `${carbohydrates}g`,
    protein: `${protein}g`,
  }
}

/**
 * Type 2 needs a max of exactly 1 on every option; one without a max makes it type 1. Option ids
 * append a digit to the group's id, so 20070 has 200700, 200701 and so on, which stay unique for
 * up to ten options.
 */
const toModifier = (group: OptionGroup, modifierId: number) => ({
  modifierId,
  name: group.name,
  description: '',
  type: group.options.every(({ max }) => max === 1) ? 2 : 1,
  selectionLimit: group.max ?? group.limit,
  isRequired: group.isRequired ?? false,
  sourceSystemKey: `Group|${modifierId}`,
  values: group.options.map((option, index) =>
    toOption(option, modifierId * 10 + index, index + 1),
  ),
})

interface Serving {
  /** Of this dish at this place alone. */
  id: number
  category: string
  /**
   * Comes ready from the caller, who knows the currency of the site.
   */
  priceInText: string
  /**
   * An address here, not a dish's name, and empty if the caller has none.
   */
  picture: string
}

export const toOfferingItem = (dish: Dish, { id, category, priceInText, picture }: Serving) => {
  // The order of the six values is fixed by this line; a dish that lists them otherwise gets wrong
  // labels and calories.
  const [fat, saturatedFat, carbohydrates, sugar, protein, sodium] = dish.nutrition
  // Two decimals as text, so 1.9 becomes '1.90'; toShopMenus parses displayPrice back into a
  // number.
  const price = dish.price.toFixed(2)
  return {
    id: `Food|${id}|${dish.grams}`,
    name: dish.name,
    description: dish.description,
    price,
    displayPrice: price,
    priceInText,
    category,
    imageId: '',
    listImageUrl: picture,
    detailImageUrl: picture,
    foodSubCategoryDescription: '',
    ingredients: dish.ingredients,
    gramWeight: String(dish.grams),
    portionSize: `${dish.grams} g`,
    nutritionFacts: {
      calories: getCalories(fat, carbohydrates, protein),
      fat: `${fat}g`,
      saturatedFat: `${saturatedFat}g`,
      carbohydrates: `${carbohydrates}g`,
      sugar: `${sugar}g`,
      protein: `${protein}g`,
      sodium: `${sodium}g`,
    },
    allergens: [...toAllergens(dish.allergens), ...toAllergens(dish.without, false)],
    isOrderable: true,
    modifiers: (dish.options ?? []).map((group, index) => toModifier(group, id * 10 + index)),
    uOMId: id + 5000,
  }
}
