import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useHistoryState } from 'wouter/use-browser-location'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { isSameId } from '@/helpers/records/findById'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { goToSite } from '@/modules/Sites/api/goToSite'
import { getPreselectedFacility } from '../actions/getPreselectedFacility'
import { getPreselectedSite } from '../actions/getPreselectedSite'
import { setSiteChanged, setSiteModalClosed } from '../actions/siteChange'

interface Place {
  locationId?: string
  outletId?: string
}

/** Follows the code of a place: to its site, which becomes the user's, and to its restaurant there. */
export const usePlace = ({ locationId = '', outletId = '' }: Place) => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const { answer: location, hasFailed } = useFetch(
    getPreselectedSite,
    { locationId },
    locationId !== '',
  )
  // Once the code has been followed, the user may go on to any other site.
  const [end, setEnd] = useState<'arrived' | 'refused'>()
  const isRefused = hasFailed || end === 'refused'
  const isThere = locationId === '' || isRefused || end === 'arrived'
  const { answer: outlet, hasFailed: isUnknownOutlet } = useFetch(
    getPreselectedFacility,
    { siteId, outletId },
    outletId !== '' && isThere,
  )

  const enter = useEffectEvent(async (id: string) => {
    if (isSameId(id, siteId)) return setEnd('arrived')
    if (!(await dispatch(goToSite(id))).ok) return setEnd('refused')
    dispatch(setSiteChanged())
    setEnd('arrived')
  })
  const wantedSiteId = location?.siteId
  useEffect(() => {
    if (wantedSiteId) enter(wantedSiteId)
  }, [wantedSiteId])
  const hasNotice = useSelector(({ Order }: RootState) => Order?.hasSiteChanged)
  const isNoticeNew = useHistoryState<{ hasSiteChanged?: boolean } | null>()?.hasSiteChanged
  const hasOldNotice = hasNotice && !locationId && !isNoticeNew
  useEffect(() => {
    if (hasOldNotice) dispatch(setSiteModalClosed())
  }, [dispatch, hasOldNotice])

  return {
    /** The user is at the site whose menus count. */
    isThere,
    isRefused,
    facilityId: outlet?.facilityId,
    /** It is known whether the place has a restaurant. */
    isFound: isThere && (outletId === '' || outlet !== undefined || isUnknownOutlet),
  }
}
