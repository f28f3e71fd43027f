/*
 * Builds the filters for day, meal and category. Days and categories come from the items, meals
 * from the moments, and chooseMoment names the meal that is set at first.
 */
import { createCategoryFilter } from '@/components/organisms/Filters/createCategoryFilter'
import { createDayFilter } from '@/components/organisms/Filters/createDayFilter'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { capitalize } from '@/helpers/languages/capitalize'
import { getNameOrder } from '@/helpers/languages/getNameOrder'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { Moment } from '../config'
import { chooseMoment } from './getMoments'

interface FiltersOptions {
  /** Those of the shown meal. */
  items: { id: string; date: string; category: string }[]
  /**
   * These become the options of the meal filter in the order given here.
   */
  moments: Moment[]
  label: Label<TextKey<'Shop', 'ProductsList'>>
}

/**
 * The empty category goes first, whatever its label says. Two empty values never meet here, as the
 * values come out of a Set.
 */
const compare = (a: { value: string; label: string }, b: { value: string; label: string }) => {
  if (!a.value || !b.value) return a.value ? 1 : -1
  return getNameOrder()(a.label, b.label)
}

/** What the dishes are filtered by. The meal chooses the list itself. */
export const getFilters = ({ items, moments, label }: FiltersOptions): FilterDefinition[] => {
  const usualMoment = chooseMoment(moments)
  // Gives back the ids of all items, so picking a meal takes none of them away here.
  const all = () => items.map(({ id }) => id)
  // Categories 'Soup', '' and 'Soup' give two options: the label for special ones, then 'Soup'.
  const categories = [...new Set(items.map(({ category }) => category))]
    .map(value => ({ value, label: value || label('category: special') }))
    .sort(compare)
  // The meal filter is there even with a single meal, only invisible, so its default still exists.
  return [
    createDayFilter({
      id: 'filter_date',
      name: label('filter label: date', capitalize),
      today: label('today', capitalize),
      tomorrow: label('tomorrow', capitalize),
      items,
    }),
    {
      id: 'filter_moment',
      name: label('filter label: moment', capitalize),
      position: moments.length > 1 ? FilterPosition.ALWAYS_IN_MODAL : FilterPosition.INVISIBLE,
      displayType: FilterDisplayType.CONDENSED,
      options: moments.map(value => ({
        value,
        label: label(value, capitalize),
        default: value === usualMoment,
      })),
      apply: all,
    },
    createCategoryFilter({
      id: 'filter_category',
      name: label('filter label: category', capitalize),
      position: FilterPosition.ALWAYS_IN_MODAL,
      items,
      categories,
      all: label('all', capitalize),
    }),
  ]
}
