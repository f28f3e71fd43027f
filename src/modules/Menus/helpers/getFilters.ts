/*
 * Builds the three filters of the product list: day, meal and category. The meal is settled by the
 * caller, who passes both all dishes and those of the chosen meal; the filters then draw on one or
 * the other.
 */
import { createCategoryFilter } from '@/components/organisms/Filters/createCategoryFilter'
import { createDayFilter } from '@/components/organisms/Filters/createDayFilter'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { MenuListItem } from './mapToListModel'

interface FiltersOptions {
  /** The dishes of all meals. */
  items: MenuListItem[]
  /**
   * The meals to choose from, in the order of the options; the first is the default. With fewer
   * than two the filter is invisible, as there is nothing to choose.
   */
  moments: string[]
  /** Those of the chosen meal. */
  offered: MenuListItem[]
  isSmallScreen: boolean
  label: Label<TextKey<'Menus', 'ProductsList'>>
}

/** What the dishes of a facility are filtered by. */
export const getFilters = ({
  items,
  moments,
  offered,
  isSmallScreen,
  label,
}: FiltersOptions): FilterDefinition[] => {
  // The value stays as it is in the data, and only the label is translated, so a choice doesn't
  // depend on the language.
  const toOption = (value: string) => ({ value, label: label(runtimeKey(value), capitalize) })
  return [
    createDayFilter({
      id: 'filter_date',
      name: label('Ref: filter label: date', capitalize),
      today: label('today', capitalize),
      tomorrow: label('tomorrow', capitalize),
      items,
    }),
    {
      id: 'filter_moment',
      name: label('Ref: filter label: moment', capitalize),
      position: moments.length > 1 ? FilterPosition.MODAL_ON_MOBILE : FilterPosition.INVISIBLE,
      displayType: FilterDisplayType.EXPANDED,
      withTitle: isSmallScreen,
      options: moments.map((moment, index) => ({ ...toOption(moment), default: index === 0 })),
      // Ignores what is chosen, since `offered` already holds just the dishes of that meal. The
      // categories below also come from `offered`, each once: soup, salad, soup gives two options,
      // and a category that only another meal has isn't listed.
      apply: () => offered.map(({ id }) => id),
    },
    createCategoryFilter({
      id: 'filter_category',
      name: label('Ref: filter label: category', capitalize),
      position: FilterPosition.MODAL_ON_MOBILE,
      withTitle: isSmallScreen,
      items,
      categories: [...new Set(offered.map(({ category }) => category))].map(toOption),
      all: label('All'),
    }),
  ]
}
