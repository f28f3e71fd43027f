import { useMemo, useState } from 'react'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { getDefaultFiltering } from '@/components/organisms/Filters/getDefaultFiltering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { applyFilters } from '@/components/templates/ListPage/applyFilters'
import { searchItems } from '@/components/templates/ListPage/searchItems'
import type { Label, TextKey } from '@/helpers/languages/types'
import { selectedProductListFiltersCacheKey } from '../../config'
import { mapToListModel } from '../../helpers/mapToListModel'
import { cacheSelectedAllergens, getAllergensFromCache } from '../../helpers/selectedAllergens'
import { HightlightAllergenFilterValues } from '../../types/HightlightAllergenFilterValues'
import type { OrderAllergen } from '../../types/MenuAllergen'
import type { OrderMenu } from '../../types/OrderMenu'
import { getFilters } from './getFilters'

interface ProductsOptions {
  menu: OrderMenu
  allergens: OrderAllergen[]
  label: Label<TextKey<'Order', 'ProductsList'>>
}

const select = (...values: string[]) => Object.fromEntries(values.map(value => [value, true]))
const getAllergens = (filtering: Filtering) => getSelectedValues(filtering, 'filter_allergens')

/** The dishes of a menu, searched and filtered. What is chosen holds for the menu and its day. */
export const useProducts = ({ menu, allergens, label }: ProductsOptions) => {
  const keptAs = `${selectedProductListFiltersCacheKey}_${menu.name}_${menu.date}`
  const [searchString, setSearchString] = useState('')
  const [chosen, setChosen] = useState<Filtering>(() => ({
    ...readKeptFiltering(keptAs),
    // The same on every menu, whatever was chosen on this one before.
    filter_allergens: select(...getAllergensFromCache()),
  }))

  const moments = useMemo(() => [...new Set(menu.dayParts.map(({ name }) => name))], [menu])
  const [wanted = ''] = getSelectedValues(chosen, 'filter_moment')
  const moment = moments.includes(wanted) ? wanted : moments[0]
  const isHiding = getSelectedValues(chosen, 'filter_allergens_highlight').includes(
    HightlightAllergenFilterValues.Hide,
  )

  const { filter_allergens: avoided } = chosen
  const products = useMemo(() => {
    const isAvoided = (kind: string) => avoided?.[kind]
    return mapToListModel(menu).map(product =>
      !isHiding && product.allergens.some(isAvoided)
        ? { ...product, showAllergensWarning: true }
        : product,
    )
  }, [menu, avoided, isHiding])

  const filters = useMemo(
    () => getFilters({ products, moments, moment, isHiding, allergens, label }),
    [products, moments, moment, isHiding, allergens, label],
  )
  const filtering = useMemo(
    () => ({
      ...getDefaultFiltering(filters),
      ...chosen,
      ...(moment !== undefined && { filter_moment: select(moment) }),
    }),
    [filters, chosen, moment],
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
    handleFilteringChange: (next: Filtering) => {
      const kinds = getAllergens(next)
      // Another window may have changed them since.
      if (`${kinds}` !== `${getAllergens(chosen)}`) cacheSelectedAllergens(kinds)
      keepFiltering(keptAs, next)
      setChosen(next)
    },
  }
}
