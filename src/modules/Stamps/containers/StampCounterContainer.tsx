/*
 * Connects the stamp card with the store for the current site, and takes the functions that change
 * the card from `useCardChanges`.
 */
import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useRunning } from '@/helpers/fetch/useRunning'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getStamps } from '../actions/getStamps'
import { redeemStamps } from '../actions/redeemStamps'
import { scanQRCode } from '../actions/scanQRCode'
import { StampCounter } from '../components/StampCounter/StampCounter'
import { useCardChanges } from './useCardChanges'

export const StampCounterContainer = () => {
  const siteId = useSiteId()
  const collections = useSelector(({ Stamps }: RootState) => Stamps?.collections)
  const collection = useKnownOfSite(getStamps, collections)
  const isReading = useRunning(getStamps).length > 0
  // Both lists are spread into one, so that both hooks run on each render. Joined with `||`, the
  // second would be skipped while the first is busy, which React doesn't allow.
  const isChanging = [...useRunning(scanQRCode), ...useRunning(redeemStamps)].length > 0
  // A scan without an answer is compared with this count: from 4 stamps, a card with 5 settles it.
  const changes = useCardChanges(siteId, collection.data?.stampsCollected)
  return (
    <StampCounter
      {...changes}
      // What goes on at one site ends with the next one.
      key={siteId}
      collection={collection}
      isChanging={isChanging}
      isBusy={isChanging || isReading}
    />
  )
}
