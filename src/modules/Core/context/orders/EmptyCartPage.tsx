/*
 * Shows a notice where a cart would be, with a button to start an order. The text is a note on an
 * earlier order or, failing that, word that the day has passed. If the checkout finds an order
 * that can be repeated, a second button does so.
 */
import type { ReactNode } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { Checkout } from './Checkout'
import { useOrderNotes } from './useOrderNotes'

interface EmptyCartPageProps extends LangProps {
  checkout: Checkout
  pageTitle: string
  title: string
  img: ReactNode
  /** It is empty because its day is over. */
  hasEnded: boolean | undefined
  start: { label: string; path: string }
}

/**
 * What is left in `page` goes to `NoticePage` as it is: the two titles and the image.
 */
const View = ({ checkout, hasEnded, start, label, languageCode, ...page }: EmptyCartPageProps) => {
  // There is room for one note here, so the first is taken, while `OpenOrderNotice` lists them
  // all.
  const [note] = useOrderNotes(checkout)
  // Without a note, and with `hasEnded` false or undefined, this is falsy and the page has no
  // text.
  const text = note ?? (hasEnded && 'Ref: Day has passed')
  const paid = checkout.findRepeatable()
  return (
    <NoticePage
      hasBackLink
      {...page}
      content={text && label(text)}
      actions={[
        { label: start.label, action: () => appHistory.push(start.path) },
        ...(paid
          ? [
              {
                label: label('Ref: Order once more'),
                look: ButtonLook.SECONDARY,
                action: () => checkout.repeat(paid),
              },
            ]
          : []),
      ]}
    />
  )
}

/** A cart as long as there is none, and what nobody knows yet of the one that has left. */
export const EmptyCartPage = withModuleLang()(View)
