/*
 * Derives the day to show from the remembered filter settings, without writing the correction back
 * to them.
 */
import { useMemo } from 'react'
import { getSelectedValues } from '@/components/organisms/Filters/Filtering'
import type { ListSettings } from '@/components/templates/ListPage/useListSettings'
import { anyDay, dateFilterId } from './getFilters'

/** Who has chosen a day that has passed since sees today. */
export const useChosenDay = (settings: ListSettings, today: string) => {
  const [chosen = anyDay] = getSelectedValues(settings.filtering ?? {}, dateFilterId)
  // Day strings run from year to day, so text order is date order: 2027-03-26 gives way to
  // 2027-03-27. The value for all dates starts with a letter, sorts after digits and stays.
  const day = chosen < today ? today : chosen
  // An unchanged day returns the same settings object; otherwise only the date filter is replaced
  // and the other filters are kept.
  return useMemo(() => {
    const filtering = { ...settings.filtering, [dateFilterId]: { [day]: true } }
    return { day, settings: day === chosen ? settings : { ...settings, filtering } }
  }, [settings, chosen, day])
}
