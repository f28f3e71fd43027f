import { useState } from 'react'
import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'

interface QuestionProps extends LangProps {
  order: () => void
  onDidDismiss: () => void
}

const Question = withModuleLang()(({ order, onDidDismiss, label }: QuestionProps) => (
  <Alert
    isOpen
    header={label('Ref: Order is unconfirmed')}
    buttons={[{ text: label('Ref: Order once more'), handler: order }, label('Ref: Wait')]}
    onDidDismiss={onDidDismiss}
  />
))

/** A little longer than it usually takes to learn what has become of an order. */
const secondsOfPatience = 12

/** Orders what a cart shows, and asks first where an earlier order may still go through. */
export const useOrdering = <Shown,>(
  order: (shown: Shown, isSure: boolean) => Promise<string | undefined>,
) => {
  const [sending, setSending] = useState<Shown>()
  const [asked, setAsked] = useState<Shown>()
  const send = async (shown: Shown, isSure = false) => {
    setSending(shown)
    const leaving = order(shown, isSure).then(news => {
      if (news === CheckoutNotice.UNCONFIRMED) setAsked(shown)
    })
    await withTimeLimit(secondsOfPatience, leaving)
    setSending(undefined)
  }
  return {
    /** What is being ordered. */
    sending,
    order: (shown: Shown) => send(shown),
    question: asked && (
      <Question order={() => send(asked, true)} onDidDismiss={() => setAsked(undefined)} />
    ),
  }
}
