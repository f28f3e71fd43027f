import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getOffering } from '../actions/getOffering'

/** What a facility sells on a day: what is known at once, and then what there is now. */
export const useOffering = (facilityId: string, strDate: string) => {
  const known = useSelector(({ Shop }: RootState) => Shop?.menus)
  const menus = useMemo(
    () => known?.filter(menu => menu.facilityId === facilityId && menu.strDate === strDate) ?? [],
    [known, facilityId, strDate],
  )
  const isWanted = facilityId !== ''
  const offering = useKnown(getOffering, { facilityId, menuDate: strDate }, menus, isWanted)
  // A site without facilities has nobody to ask.
  return isWanted ? offering : { ...offering, data: menus }
}
