/*
 * Turns a short sample recipe into the full product that a menu contains. toProduct looks up the
 * dish and makes one or two portions of it; each portion scales the amounts, works out the energy
 * and turns the option groups into modifiers. Ids are derived from the position of the dish and
 * extended by a digit at each level, so the same dish has the same ids on every menu, apart from
 * its menuItemId.
 */
import { type AllergenKind, allergenNames } from './allergenNames'
import { createGuid } from './createGuid'
import type { Dish } from './Dish'
import { type DishName, dishNames, getDish } from './kitchens'
import type { OptionGroup } from './options'

/**
 * With contains set to false it lists what a dish is free of, in the same form.
 */
const toAllergens = (kinds: AllergenKind[] = [], contains = true) =>
  kinds.map(id => ({ id, name: allergenNames[id], contains }))

/**
 * Every nutrient that an answer has, at zero, so that callers pass just those they know. Its keys
 * also limit what toNutrition accepts.
 */
const nothing = {
  carbohydrates: 0,
  fat: 0,
  protein: 0,
  saturatedFat: 0,
  transFat: 0,
  polyunsaturatedFat: 0,
  cholesterol: 0,
  dietaryFiber: 0,
  sodium: 0,
  sugar: 0,
  calcium: 0,
  iron: 0,
  potassium: 0,
  vitaminA: 0,
  vitaminC: 0,
}

const toNutrition = (contained: Partial<typeof nothing>) => {
  const { fat, carbohydrates, protein, ...others } = { ...nothing, ...contained }
  // Greek salad has 26 g fat, 11 g carbohydrates and 12 g protein: 234 + 44 + 48 = 326 kcal, and
  // 326 × 4.184 is rounded to 1364 kJ.
  const calories = 9 * fat + 4 * carbohydrates + 4 * protein
  const kilojoules = Math.round(calories * 4.184)
  return { calories, kilojoules, carbohydrates, fat, protein, ...others }
}

/**
 * An option's id is the group's id times 10 plus its position, so ids stay distinct for up to ten
 * options in a group.
 */
const toModifier = (group: OptionGroup, id: number) => ({
  id,
  name: group.name,
  description: '',
  type: group.limit === 1 ? 1 : 2,
  selectionLimit: group.limit,
  isRequired: group.isRequired ?? false,
  min: group.min ?? 0,
  max: group.max ?? 0,
  firstFree: group.firstFree ?? 0,
  modifierItems: group.options.map((option, index) => {
    // Options without a price are free and labelled "EUR 0.00"; those without nutrition add
    // nothing.
    const { price = 0, nutrition: [fat, carbohydrates, protein] = [0, 0, 0] } = option
    return {
      id: id * 10 + index,
      name: option.name,
      price,
      priceLabel: `EUR ${price.toFixed(2)}`,
      sortOrder: index + 1,
      maximumQuantity: option.max ?? 0,
      description: '',
      min: option.min ?? 0,
      max: option.max ?? 0,
      firstFree: 0,
      isChild: false,
      nutritions: toNutrition({ fat, carbohydrates, protein }),
      allergens: toAllergens(option.allergens),
    }
  }),
})

/**
 * Both sizes come from the same recipe. The id of the portion also leads to those of its groups:
 * the first group of portion 1020 is 10200, and that group's second option is 102001. A vegan dish
 * counts as vegetarian too, since any diet does.
 */
const toPortion = (dish: Dish, id: number, isLarge = false) => {
  const factor = isLarge ? (dish.large?.factor ?? 1) : 1
  // Rounded to one decimal after scaling: 10.4 g at a factor of 1.4 is 14.56 and becomes 14.6. The
  // cast is needed because map returns a plain array, without the fixed length of the tuple.
  const [fat, saturatedFat, carbohydrates, sugar, protein, sodium] = dish.nutrition.map(
    grams => Math.round(grams * factor * 10) / 10,
  ) as [number, number, number, number, number, number]
  const grams = Math.round(dish.grams * factor)
  return {
    portionId: createGuid(id),
    foodItemSourceKey: `Food|${id}`,
    name: dish.name,
    description: dish.description,
    ingredients: dish.ingredients,
    foodItemId: id,
    uomId: id + 5000,
    uomBarcodes: dish.barcode ? [dish.barcode] : [],
    allergens: [...toAllergens(dish.allergens), ...toAllergens(dish.without, false)],
    nutritions: toNutrition({
      fat,
      saturatedFat,
      carbohydrates,
      sugar,
      protein,
      sodium,
      dietaryFiber: Math.round(carbohydrates * 80),
    }),
    portionSize: `${grams} g`,
    portion: isLarge ? 'L' : 'M',
    gramWeight: String(grams),
    modifiers: (dish.options ?? []).map((group, index) => toModifier(group, id * 10 + index)),
    isVegan: dish.diet === 'vegan',
    isVegetarian: dish.diet !== undefined,
    isDefault: !isLarge,
    price: isLarge ? (dish.large?.price ?? dish.price) : dish.price,
    menuItemId: 0,
    milkAdditive: false,
    soyBeansAdditive: false,
    eggsAdditive: false,
    sesameSeedsAdditive: false,
    peanutsAdditive: false,
    wheatAdditive: false,
    fishAdditive: false,
    nutsAdditive: false,
    additives: '',
    co2Rating: '',
    co2Value: dish.co2 ? String(Math.round(dish.co2 * factor)) : '',
    isMindful: dish.isMindful ?? false,
  }
}

interface Serving {
  menuItemId: number
  mealName: string
  /** Such as "2023-02-10". */
  date: string
  /**
   * Set for the whole menu: true if its kitchen has at least one way to get the food.
   */
  isOrderable: boolean
  hasVisitorPrices?: boolean
  /**
   * Is called with the key of the dish, not with its displayed name.
   */
  getPictureUrl: (name: string) => string
}

/** A dish as a menu offers it on a day: from midnight on, as tests run at any hour. */
export const toProduct = (
  name: DishName,
  { menuItemId, mealName, date, isOrderable, hasVisitorPrices, getPictureUrl }: Serving,
) => {
  const dish = getDish(name)
  // Steps of 10 leave room for the large portion, which takes the next id: the third dish is 1020,
  // and its large portion 1021.
  const id = 1000 + dishNames.indexOf(name) * 10
  // At 6.8 for staff, visitors pay 9.3. Other menus get an empty list.
  const viewablePrices = hasVisitorPrices
    ? [
        { name: 'Staff', value: dish.price },
        { name: 'Visitors', value: dish.price + 2.5 },
      ]
    : []
  // The normal portion comes first and is the default one; a large one follows only if the recipe
  // has it.
  const portions = [toPortion(dish, id), ...(dish.large ? [toPortion(dish, id + 1, true)] : [])]
  return {
    name: dish.name,
    mealName,
    foodSubCategoryDescription: null,
    description: dish.description,
    isOrderable,
    sortOrder: menuItemId % 100,
    price: dish.price,
    viewablePrices,
    startTime: `${date}T00:00:00`,
    endTime: `${date}T23:59:59`,
    productPortions: portions.map(portion => ({ ...portion, viewablePrices })),
    listImage: getPictureUrl(name),
    detailsImage: getPictureUrl(name),
    menuItemId,
  }
}
