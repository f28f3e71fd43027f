import { useEffect, useState } from 'react'
import type { ApiResult } from '@/helpers/fetch/types'
import { useFetch } from '@/helpers/fetch/useFetch'
import { type OpenOrder, OrderStage } from '@/helpers/orders/OpenOrder'
import type { AsyncAction } from '@/helpers/store/types'
import { LoadablePage } from '../Loadable/LoadablePage'
import { OpenOrderPage } from './OpenOrderPage'

interface OrderInProgressProps {
  order: OpenOrder
  pageTitle: string
  title: string
  /** Asks what has become of it. */
  settle: (
    order: Pick<OpenOrder, 'trackingId' | 'stage' | 'isChecked'>,
  ) => AsyncAction<ApiResult<unknown>>
  pay: () => unknown
  giveUp: () => unknown
  /** Somebody has waited already. */
  hasWaited?: boolean
}

/** A little longer than it takes to find out what has become of an order. */
const secondsOfPatience = 12
/** Usually, the back end knows of a payment by then. */
const secondsToConfirm = 3

const { SENT, PAID, PROCESSING } = OrderStage

/** Stands in the place of a cart until it is known whether that is ordered. */
export const OrderInProgress = ({
  order: { trackingId, stage, isChecked },
  pageTitle,
  title,
  settle,
  pay,
  giveUp,
  hasWaited = false,
}: OrderInProgressProps) => {
  const { isAnswered, hasFailed, onRetry } = useFetch(settle, { trackingId, stage, isChecked })
  const isAsking = !isAnswered && !hasFailed

  const isPaid = stage === PAID || stage === PROCESSING
  const patience = isPaid ? secondsToConfirm : secondsOfPatience
  const [isLate, setIsLate] = useState(hasWaited)
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever tries again waits anew
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), patience * 1000)
    return () => {
      clearTimeout(timer)
      setIsLate(false)
    }
  }, [patience, isChecked])

  if (isAsking && !isLate) {
    return (
      <LoadablePage title={pageTitle} data={undefined} hasFailed={false} onRetry={onRetry}>
        {() => null}
      </LoadablePage>
    )
  }
  const titles = { pageTitle, title }
  if (isPaid) {
    return (
      <OpenOrderPage
        {...titles}
        reason="Ref: Payment is checked"
        isAsking={isAsking}
        goOn={onRetry}
      />
    )
  }
  if (isAsking || hasFailed || isChecked || stage === SENT) {
    return (
      <OpenOrderPage
        {...titles}
        reason="Ref: Outcome is unknown"
        isAsking={isAsking}
        goOn={onRetry}
      />
    )
  }
  return <OpenOrderPage {...titles} reason="Ref: Payment is open" goOn={pay} giveUp={giveUp} />
}
