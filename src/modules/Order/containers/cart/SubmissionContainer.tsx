/*
 * Chooses between a loader and an open order page from two facts: the payment stage in the stored
 * submission, and the answer that `useSubmission` brings. The loader stands until both are known,
 * but for twelve seconds at most; then, or upon a failure, the outcome is called unknown. Once
 * both are known, a draft that isn't paid can be paid or given up, and anything else is said to be
 * checked.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import { OpenOrderPage } from '@/components/templates/NoticePage/OpenOrderPage'
import type { LangProps } from '@/helpers/languages/types'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setSubmission } from '../../actions/cartActions'
import { continuePayment } from '../../actions/checkout/continuePayment'
import { withLang } from '../../context/withLang'
import { PaymentStage } from '../../types/PaymentStage'
import { useSubmission } from './useSubmission'

/** A little longer than it takes to ask what has become of a payment. */
const secondsOfPatience = 12

const Container = ({ label }: LangProps<'Order', 'Cart'>) => {
  const dispatch = useDispatch<AppDispatch>()
  const submission = useSelector(({ Order }: RootState) => Order?.cart?.submission)
  const { hasFailed, answer: outcome, onRetry } = useSubmission()
  const { payment } = submission ?? {}
  // An outcome alone is not enough: without a `payment` stage it still counts as asking.
  const isAsking = !hasFailed && (!payment || !outcome)

  const [isLate, setIsLate] = useState(false)
  // Runs once per mount and is never reset, so a retry after twelve seconds shows the open order
  // page at once, not the loader.
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), secondsOfPatience * 1000)
    return () => clearTimeout(timer)
  }, [])

  const titles = { pageTitle: label('Ref: Page title'), title: label('Ref: notice') }
  if (hasFailed || (isAsking && isLate)) {
    return (
      <OpenOrderPage
        {...titles}
        reason="Ref: Outcome is unknown"
        isAsking={isAsking}
        goOn={onRetry}
      />
    )
  }
  if (isAsking) {
    return (
      <LoadablePage
        title={label('Ref: Page title')}
        data={undefined}
        hasFailed={false}
        onRetry={onRetry}
      >
        {() => null}
      </LoadablePage>
    )
  }
  // A draft that was reported as paid is not offered for payment a second time.
  const isUnpaid = outcome === OrderOutcome.DRAFT && payment !== PaymentStage.DONE
  if (!isUnpaid)
    return <OpenOrderPage {...titles} reason="Ref: Payment is checked" goOn={onRetry} />
  return (
    <OpenOrderPage
      {...titles}
      reason="Ref: Payment is open"
      goOn={() => dispatch(continuePayment()).then(onRetry)}
      giveUp={() => dispatch(setSubmission({ ...submission, payment: PaymentStage.GIVEN_UP }))}
    />
  )
}

/** Stands in the place of the cart until it is known whether that is ordered. */
export const SubmissionContainer = withLang(['Cart'])(Container)
