import { useDispatch, useSelector } from 'react-redux'
import { useRunning } from '@/helpers/fetch/useRunning'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getStamps } from '../actions/getStamps'
import { redeemStamps } from '../actions/redeemStamps'
import { scanQRCode } from '../actions/scanQRCode'
import { StampCounter } from '../components/StampCounter/StampCounter'

export const StampCounterContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const collections = useSelector(({ Stamps }: RootState) => Stamps?.collections)
  const collection = useKnownOfSite(getStamps, collections)
  const isReading = useRunning(getStamps).length > 0
  const isChanging = [...useRunning(scanQRCode), ...useRunning(redeemStamps)].length > 0
  return (
    <StampCounter
      // What goes on at one site ends with the next one.
      key={siteId}
      collection={collection}
      isChanging={isChanging}
      isBusy={isChanging || isReading}
      scanQRCode={qrCode => dispatch(scanQRCode({ siteId, qrCode }))}
      redeemStamps={() => dispatch(redeemStamps({ siteId }))}
    />
  )
}
