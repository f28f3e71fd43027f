import type { AllergenType } from '../types/AllergenType'
import type { MenuModifier } from '../types/MenuModifier'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import type { ProductPortion } from '../types/ProductPortion'
import { allergenNames } from './allergenNames'
import type { Dish } from './Dish'
import { type DishName, dishNames, getDish } from './kitchens'
import type { OptionGroup } from './options'

const toAllergens = (kinds: AllergenType[] = [], contains = true) =>
  kinds.map(id => ({ id, name: allergenNames[id] ?? id, contains }))

const getEnergy = (fat: number, carbohydrates: number, protein: number) => {
  const calories = 9 * fat + 4 * carbohydrates + 4 * protein
  return { calories, kilojoules: Math.round(calories * 4.184) }
}

const toModifier = (group: OptionGroup, id: number): MenuModifier => ({
  id,
  name: group.name,
  isRequired: group.isRequired ?? false,
  selectionLimit: group.limit,
  min: group.min ?? 0,
  max: group.max ?? 0,
  firstFree: group.firstFree ?? 0,
  modifierItems: group.options.map((option, index) => {
    const [fat = 0, carbohydrates = 0, protein = 0] = option.nutrition ?? []
    return {
      id: id * 10 + index,
      name: option.name,
      price: option.price ?? 0,
      min: option.min ?? 0,
      max: option.max ?? 0,
      firstFree: 0,
      nutritions: { ...getEnergy(fat, carbohydrates, protein), fat, carbohydrates, protein },
      allergens: toAllergens(option.allergens),
    }
  }),
})

const toPortion = (dish: Dish, id: number, isLarge = false): ProductPortion => {
  const factor = isLarge ? (dish.large?.factor ?? 1) : 1
  const [fat, saturatedFat, carbohydrates, sugar, protein, sodium] = dish.nutrition.map(
    grams => Math.round(grams * factor * 10) / 10,
  ) as [number, number, number, number, number, number]
  const grams = Math.round(dish.grams * factor)
  return {
    portionId: `portion-${id}`,
    isDefault: !isLarge,
    foodItemId: id,
    uomId: id + 5000,
    uomBarcodes: dish.barcode ? [dish.barcode] : [],
    description: dish.description,
    ingredients: dish.ingredients,
    allergens: [...toAllergens(dish.allergens), ...toAllergens(dish.without, false)],
    nutritions: {
      ...getEnergy(fat, carbohydrates, protein),
      fat,
      saturatedFat,
      carbohydrates,
      sugar,
      protein,
      sodium,
      dietaryFiber: Math.round(carbohydrates * 80),
    },
    portionSize: `${grams} g`,
    portion: isLarge ? 'L' : 'M',
    gramWeight: String(grams),
    modifiers: (dish.options ?? []).map((group, index) => toModifier(group, id * 10 + index)),
    isVegan: dish.diet === 'vegan',
    isVegetarian: dish.diet !== undefined,
    isMindful: dish.isMindful ?? false,
    price: isLarge ? (dish.large?.price ?? dish.price) : dish.price,
    viewablePrices: [],
    additives: '',
    eggsAdditive: false,
    fishAdditive: false,
    milkAdditive: false,
    nutsAdditive: false,
    wheatAdditive: false,
    peanutsAdditive: false,
    soyBeansAdditive: false,
    sesameSeedsAdditive: false,
    co2Value: dish.co2 ? String(Math.round(dish.co2 * factor)) : '',
  }
}

interface Serving {
  menuItemId: number
  mealName: string
  /** Such as "2023-02-10". */
  date: string
  isOrderable: boolean
  hasVisitorPrices?: boolean
  getPictureUrl: (name: string) => string
}

/** A dish as a menu offers it on a day: from midnight on, as tests run at any hour. */
export const toProduct = (
  name: DishName,
  { menuItemId, mealName, date, isOrderable, hasVisitorPrices, getPictureUrl }: Serving,
): Omit<OrderMenuItem, 'startTime' | 'endTime'> & { startTime: string; endTime: string } => {
  const dish = getDish(name)
  const id = 1000 + dishNames.indexOf(name) * 10
  const viewablePrices = hasVisitorPrices
    ? [
        { name: 'Staff', value: dish.price },
        { name: 'Visitors', value: dish.price + 2.5 },
      ]
    : []
  const portions = [toPortion(dish, id), ...(dish.large ? [toPortion(dish, id + 1, true)] : [])]
  return {
    menuItemId,
    name: dish.name,
    description: dish.description,
    mealName,
    isOrderable,
    price: dish.price,
    viewablePrices,
    startTime: `${date}T00:00:00`,
    endTime: `${date}T23:59:59`,
    listImage: getPictureUrl(name),
    detailsImage: getPictureUrl(name),
    productPortions: portions.map(portion => ({ ...portion, viewablePrices })),
  }
}
