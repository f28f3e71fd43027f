import { comeIntoView } from '@/components/hooks/comeIntoView'
import { Notification } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { Checkout } from './Checkout'
import { useOrderNotes } from './useOrderNotes'

interface OpenOrderNoticeProps extends LangProps {
  checkout: Checkout
  /** The order that the cart is so far. */
  trackingId?: string
}

const View = ({ checkout, trackingId, label }: OpenOrderNoticeProps) =>
  useOrderNotes(checkout, trackingId).map(text => (
    <div key={text} ref={comeIntoView}>
      <Notification title={label(text)} />
    </div>
  ))

/** Says above a cart what nobody knows yet of earlier orders. */
export const OpenOrderNotice = withModuleLang()(View)
