import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getAvailableServices } from '../actions/getAvailableServices'

/** What the user's site offers. An empty list may only mean that the answer never came. */
export const useServices = () => {
  const siteId = useSiteId()
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const isMissing = siteId !== '' && services.length === 0
  return useKnown(getAvailableServices, { siteId }, services, isMissing)
}
