import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getAll } from '../actions/getAll'
import { getSiteFacilities } from '../api/getSiteFacilities'

/** The facilities of the user's site: the known ones at once, and then those of today. */
export const useFacilities = () => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const slice = useSelector(({ Facilities }: RootState) => Facilities)
  const { isAnswered, ...fetching } = useFetch(getAll, { siteId }, siteId !== '')
  const facilities = useMemo(() => slice && getSiteFacilities(siteId, slice), [slice, siteId])
  // That there are none, only the answer can say.
  return { data: facilities?.length || isAnswered ? facilities : undefined, ...fetching }
}
