import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setSiteModalClosed } from '../actions/siteChange'
import { SiteChangeNotice } from '../components/SiteChangeNotice/SiteChangeNotice'

export const SiteChangeNoticeContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const hasSiteChanged = useSelector(({ Order }: RootState) => Order?.hasSiteChanged)
  const siteName = useSelector(({ Core }: RootState) => Core.context.site?.name ?? '')
  return (
    hasSiteChanged && (
      <SiteChangeNotice siteName={siteName} onDismiss={() => dispatch(setSiteModalClosed())} />
    )
  )
}
