import { useCallback, useState } from 'react'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { formatDay } from '@/helpers/dates/formatDay'
import { selectedMenuFiltersCacheKey } from '../config'

const getDay = (filtering: Filtering = {}) => {
  const [day = ''] = getSelectedValues(filtering, 'filter_date')
  const today = formatDay(new Date())
  const hasPassed = day < today
  return hasPassed ? today : day
}

/** The day whose menus are shown. It is remembered, but a code on a table means today. */
export const useChosenDay = (isRemembered: boolean) => {
  const [date, setDate] = useState(() =>
    getDay(isRemembered ? readKeptFiltering(selectedMenuFiltersCacheKey) : undefined),
  )
  const handleFilteringChange = useCallback((filtering: Filtering) => {
    keepFiltering(selectedMenuFiltersCacheKey, filtering)
    setDate(getDay(filtering))
  }, [])
  return { date, handleFilteringChange }
}
