/*
 * Settles the day from the kept filters, later filter changes and today. The state holds the day
 * as chosen and is compared with today on each render, so a day that passes gives way.
 */
import { useCallback, useState } from 'react'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { useToday } from '@/helpers/dates/useToday'
import { selectedMenuFiltersCacheKey } from '../config'

const getDay = (filtering: Filtering = {}) => {
  const [day = ''] = getSelectedValues(filtering, 'filter_date')
  return day
}

/** The day whose menus are shown. It is remembered, but a code on a table means today. */
export const useChosenDay = (isRemembered: boolean) => {
  const today = useToday()
  const [day, setDay] = useState(() =>
    getDay(isRemembered ? readKeptFiltering(selectedMenuFiltersCacheKey) : undefined),
  )
  const handleFilteringChange = useCallback((filtering: Filtering) => {
    keepFiltering(selectedMenuFiltersCacheKey, filtering)
    setDay(getDay(filtering))
  }, [])
  // With no day chosen, day is '', which sorts before any non-empty string, so today is used.
  const hasPassed = day < today
  return { date: hasPassed ? today : day, handleFilteringChange }
}
