import { useDispatch, useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getStamps } from '../actions/getStamps'
import { redeemStamps } from '../actions/redeemStamps'
import { scanQRCode } from '../actions/scanQRCode'
import { StampCounter } from '../components/StampCounter/StampCounter'

export const StampCounterContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const stamps = useSelector(({ Stamps }: RootState) => Stamps)
  const fetching = useFetch(getStamps, { siteId }, siteId !== '')
  const isReading = useRunning(getStamps).length > 0
  const isChanging = [...useRunning(scanQRCode), ...useRunning(redeemStamps)].length > 0
  if (!stamps) return null
  return (
    <StampCounter
      // What goes on at one site ends with the next one.
      key={siteId}
      collection={{ data: getOwn(stamps.collections, siteId), ...fetching }}
      isChanging={isChanging}
      isBusy={isChanging || isReading}
      scanQRCode={qrCode => dispatch(scanQRCode({ siteId, qrCode }))}
      redeemStamps={() => dispatch(redeemStamps({ siteId }))}
    />
  )
}
