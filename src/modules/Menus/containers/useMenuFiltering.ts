import { useCallback, useState } from 'react'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { useToday } from '@/helpers/dates/useToday'
import { selectedProductListFiltersCacheKey } from '../config'
import { useMenus } from './useMenus'

const nothingChosen: Filtering = {}

/** The menu of the chosen day. What is chosen holds until tomorrow, for all menus of that name. */
export const useMenuFiltering = (facilityId: string) => {
  const [chosen, setChosen] = useState<Filtering>()
  const filtering = chosen ?? nothingChosen
  const today = useToday()
  const [day = today] = getSelectedValues(filtering, 'filter_date')
  const hasPassed = day < today
  const date = hasPassed ? today : day
  const menus = useMenus(facilityId, date)
  const [menu] = menus.data ?? []

  // The menu with which the page opens tells what the choice is kept as: that of another day may
  // have another name.
  const [keptAs, setKeptAs] = useState<string>()
  if (menu && !keptAs) {
    const key = `${selectedProductListFiltersCacheKey}_${menu.name}_${today}`
    setKeptAs(key)
    if (!chosen) setChosen(readKeptFiltering(key) ?? nothingChosen)
  }

  const handleFilteringChange = useCallback(
    (next: Filtering) => {
      if (keptAs) keepFiltering(keptAs, next)
      setChosen(next)
    },
    [keptAs],
  )
  return { date, menus, filtering, handleFilteringChange }
}
