/*
 * Flattens a menu into one list of rows, each with the names of the meal, section and sub-section
 * it stands in. Dishes are filtered first, then turned into rows by way of their default portion,
 * and the rows get their ids last.
 */
import type { OrderMenu } from '../types/OrderMenu'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import type { ProductListItem } from '../types/ProductListItem'
import { getContainedAllergens } from './getContainedAllergens'
import { getDefaultPortion } from './getDefaultPortion'
import { getOptionAllergens } from './getOptionAllergens'
import { getUsualChoice } from './getUsualChoice'

type Place = Pick<ProductListItem, 'moment' | 'category' | 'subCategory'>

const toEntry = (item: OrderMenuItem, place: Place) => {
  const portion = getDefaultPortion(item)
  // The empty array makes flatMap leave out a dish that has no default portion.
  if (!portion) return []
  // The allergens are those of the portion with the options it always comes with. An id can be
  // there twice, as entries of one kind with different names are kept apart before they are
  // reduced to ids.
  return {
    ...place,
    menuItemId: item.menuItemId,
    title: item.name,
    description: item.description,
    imageUrl: item.listImage,
    price: item.price,
    viewablePrices: item.viewablePrices,
    calories: portion.nutritions.calories,
    isVegan: portion.isVegan,
    isVegetarian: portion.isVegetarian,
    isMindful: portion.isMindful,
    allergens: [
      ...getContainedAllergens(portion.allergens),
      ...getOptionAllergens(portion, getUsualChoice(portion).modifiers),
    ].map(({ id }) => id),
  }
}

/** The dishes of a menu, meal by meal. What can't be ordered is listed where nothing can. */
export const mapToListModel = ({
  id: menuId,
  isOrderable,
  dayParts,
}: Pick<OrderMenu, 'id' | 'isOrderable' | 'dayParts'>): ProductListItem[] => {
  const list = (items: OrderMenuItem[], place: Place) =>
    items.filter(item => item.isOrderable || !isOrderable).flatMap(item => toEntry(item, place))
  // Dishes of sub-sections come before those of the section itself, as in getMenuItems. The index
  // runs over the finished list, so the third row of menu 7 is "7_2", and a dish that stands in
  // two sections gets two ids.
  return dayParts
    .flatMap(({ name: moment, sections }) =>
      sections.flatMap(({ name: category, subSections, items }) => [
        ...subSections.flatMap(part =>
          list(part.items, { moment, category, subCategory: part.name }),
        ),
        ...list(items, { moment, category }),
      ]),
    )
    .map((entry, index) => ({ ...entry, id: `${menuId}_${index}` }))
}
