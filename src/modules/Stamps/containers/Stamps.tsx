/*
 * Connects the stamp card with the store and puts it on the module's route. Changes go out as
 * `addStamp` and `redeemReward`, whose answers reach the card through the store. A redemption
 * noted as 'redeemed' makes the time due, and once it has begun, the note is removed.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Route } from 'wouter'
import { useIsPageVisible } from '@/components/hooks/useIsPageVisible'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useRunning } from '@/helpers/fetch/useRunning'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { getOwn } from '@/helpers/records/getOwn'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { addStamp } from '../actions/addStamp'
import { noteRedemption, redeemReward } from '../actions/redeemReward'
import { StampCounter } from '../components/StampCounter/StampCounter'
import { modulePath, pagePaths } from '../config'
import { getStamps, keptFields, stampsReducer } from '../slice'

const StampCounterContainer = () => {
  const siteId = useSiteId()
  const dispatch = useDispatch<AppDispatch>()
  // The module's state is optional in the store, hence the fallbacks for both fields.
  const { collections, redemptions = {} } = useSelector(({ Stamps }: RootState) => Stamps) ?? {}
  // A reward redeemed while the page is hidden stays noted, and its time begins only when the page
  // is visible.
  const isVisible = useIsPageVisible()
  const collection = useKnownOfSite(getStamps, collections)
  const isReading = useRunning(getStamps).length > 0
  // These actions run on while they look for a lost answer, so the card counts as changing until
  // the outcome is known. The spread keeps both hooks running on each render.
  const isChanging = [...useRunning(addStamp), ...useRunning(redeemReward)].length > 0
  return (
    <StampCounter
      // What goes on at one site ends with the next one.
      key={siteId}
      collection={collection}
      isChanging={isChanging}
      isBusy={isChanging || isReading}
      isTimeDue={isVisible && getOwn(redemptions, siteId) === 'redeemed'}
      onTimeBegun={() => dispatch(noteRedemption(siteId))}
      scanQRCode={qrCode => dispatch(addStamp({ siteId, qrCode }))}
      redeemStamps={() => dispatch(redeemReward({ siteId }))}
    />
  )
}

const StampsRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={StampCounterContainer} />
  </ModuleRoutes>
)

/**
 * Ties the routes to the reducer and to the fields that are kept, under the key that the selector
 * above reads.
 */
export default withReducer('Stamps', stampsReducer, keptFields)(StampsRouter)
