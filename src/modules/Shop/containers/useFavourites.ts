import { useEffect, useMemo, useState } from 'react'
import { useDispatch } from 'react-redux'
import { formatDay } from '@/helpers/dates/formatDay'
import { store } from '@/helpers/store/store'
import type { AppDispatch } from '@/helpers/store/types'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { getOffering } from '../actions/getOffering'
import { isSeller } from '../helpers/isSeller'

const fetchedAhead = 2

/** Puts first what the user looks at most, and has the first two ready when they are opened. */
export const useFavourites = (facilities: Facility[]) => {
  const dispatch = useDispatch<AppDispatch>()
  // The order changes with the next visit, not under the user's eyes.
  const [views] = useState(() => store.getState().Shop?.facilityViews ?? {})
  const sorted = useMemo(
    () => facilities.toSorted((a, b) => (views[b.id] ?? 0) - (views[a.id] ?? 0)),
    [facilities, views],
  )
  const first = sorted.filter(isSeller).slice(0, fetchedAhead)
  const wanted = JSON.stringify(first.map(({ id }) => id))
  useEffect(() => {
    const ids: string[] = JSON.parse(wanted)
    for (const facilityId of ids) {
      dispatch(getOffering({ facilityId, menuDate: formatDay(new Date()) }))
    }
  }, [dispatch, wanted])
  return sorted
}
