/*
 * Holds the search text and the chosen filters of a menu and works out the dishes that match. The
 * steps build on each other: the choices give the moment and the way allergens are treated, these
 * shape the dishes and filter definitions, and only then can the full filtering be put together
 * and applied. The avoided allergens come from a hook of their own and override what was kept for
 * this menu.
 */
import { useMemo, useState } from 'react'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { getDefaultFiltering } from '@/components/organisms/Filters/getDefaultFiltering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { applyFilters } from '@/components/templates/ListPage/applyFilters'
import { searchItems } from '@/components/templates/ListPage/searchItems'
import type { Label, TextKey } from '@/helpers/languages/types'
import { selectedProductListFiltersCacheKey } from '../../config'
import { useSelectedAllergens } from '../../containers/useSelectedAllergens'
import { mapToListModel } from '../../helpers/mapToListModel'
import { HightlightAllergenFilterValues } from '../../types/HightlightAllergenFilterValues'
import type { OrderAllergen } from '../../types/MenuAllergen'
import type { OrderMenu } from '../../types/OrderMenu'
import { getFilters } from './getFilters'

interface ProductsOptions {
  menu: OrderMenu
  allergens: OrderAllergen[]
  label: Label<TextKey<'Order', 'ProductsList'>>
}

/**
 * Builds the form in which a filter holds its choice: a and b give { a: true, b: true }, no values
 * give an empty object.
 */
const select = (...values: string[]) => Object.fromEntries(values.map(value => [value, true]))

/** The dishes of a menu, searched and filtered. What is chosen holds for the menu and its day. */
export const useProducts = ({ menu, allergens, label }: ProductsOptions) => {
  const keptAs = `${selectedProductListFiltersCacheKey}_${menu.name}_${menu.date}`
  const [searchString, setSearchString] = useState('')
  // Read once, on the first render. A later change of keptAs doesn't load other choices, so the
  // component has to be mounted afresh for another menu.
  const [chosen, setChosen] = useState<Filtering>(() => readKeptFiltering(keptAs) ?? {})
  const [avoided, setAvoided] = useSelectedAllergens()

  const moments = useMemo(() => [...new Set(menu.dayParts.map(({ name }) => name))], [menu])
  const [wanted = ''] = getSelectedValues(chosen, 'filter_moment')
  // A kept moment may be absent from the menu: with Lunch and Dinner on it, Breakfast falls back
  // to Lunch. Without day parts it is undefined.
  const moment = moments.includes(wanted) ? wanted : moments[0]
  // Read from chosen, since filtering is built from the definitions that need this answer. Nothing
  // chosen gives false, in line with the default of that filter.
  const isHiding = getSelectedValues(chosen, 'filter_allergens_highlight').includes(
    HightlightAllergenFilterValues.Hide,
  )

  // A marked dish is a copy, so the mapped one isn't changed. When hiding, no marks are needed, as
  // those dishes are filtered out.
  const products = useMemo(
    () =>
      mapToListModel(menu).map(product =>
        !isHiding && product.allergens.some(kind => avoided.includes(kind))
          ? { ...product, showAllergensWarning: true }
          : product,
      ),
    [menu, avoided, isHiding],
  )

  const filters = useMemo(
    () => getFilters({ products, moments, moment, isHiding, allergens, label }),
    [products, moments, moment, isHiding, allergens, label],
  )
  // Later entries win: defaults first, then the choices, then the allergens and the moment, which
  // may differ from what was kept.
  const filtering = useMemo(
    () => ({
      ...getDefaultFiltering(filters),
      ...chosen,
      // The same on every menu, whatever was chosen on this one before.
      filter_allergens: select(...avoided),
      ...(moment !== undefined && { filter_moment: select(moment) }),
    }),
    [filters, chosen, avoided, moment],
  )
  const found = useMemo(
    () => applyFilters(searchItems(products, ['title'], searchString), filters, filtering),
    [products, searchString, filters, filtering],
  )

  return {
    found,
    filters,
    filtering,
    searchString,
    handleSearchChange: setSearchString,
    // Compares the allergens as joined text, as each reading makes a new array; the shared ones
    // are set only if they differ. The choice is both put in state and kept for the next mount.
    handleFilteringChange: (next: Filtering) => {
      const kinds = getSelectedValues(next, 'filter_allergens')
      setChosen(next)
      if (`${kinds}` !== `${avoided}`) setAvoided(kinds)
      keepFiltering(keptAs, next)
    },
  }
}
