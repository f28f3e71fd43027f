/*
 * Shows the notice of a changed site as long as the order state carries the flag; dismissing it
 * dispatches setSiteModalClosed instead of hiding it locally.
 */
import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { SiteChangeNotice } from '@/modules/Sites/context/SiteChangeNotice'
import { setSiteModalClosed } from '../actions/siteChange'

export const SiteChangeNoticeContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const hasSiteChanged = useSelector(({ Order }: RootState) => Order?.hasSiteChanged)
  return hasSiteChanged && <SiteChangeNotice onDismiss={() => dispatch(setSiteModalClosed())} />
}
