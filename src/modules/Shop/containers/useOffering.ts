import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getOffering } from '../actions/getOffering'

/** What a facility sells on a day: what is known at once, and then what there is now. */
export const useOffering = (facilityId: string, strDate: string) => {
  const known = useSelector(({ Shop }: RootState) => Shop?.menus)
  const menus = useMemo(
    () => known?.filter(menu => menu.facilityId === facilityId && menu.strDate === strDate) ?? [],
    [known, facilityId, strDate],
  )
  const { hasFailed, isAnswered, onRetry } = useFetch(
    getOffering,
    { facilityId, menuDate: strDate },
    facilityId !== '',
  )
  // That there are none, only the answer can say, but for a site without facilities.
  const isKnown = menus.length > 0 || isAnswered || facilityId === ''
  return {
    offering: { data: isKnown ? menus : undefined, hasFailed, onRetry },
    isAnswered,
  }
}
