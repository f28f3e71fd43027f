/*
 * Thanks for an order that has gone through and leads on to the list of orders or back to the
 * shop. It checks nothing itself: whoever renders it must already know that the order was placed.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

/**
 * Without a pickup the page simply has no note, and the confirmation is the same.
 */
interface ShopSuccessPageProps extends LangProps<'Shop', 'Success'> {
  /** Where and when it is fetched, as far as this device knows. */
  pickup?: string
}

const View = ({ pickup, label }: ShopSuccessPageProps) => (
  <NoticePage
    img={<SuccessIllustration />}
    title={label('thank you', capitalize)}
    content={label('Ref: Body')}
    note={pickup}
    actions={[
      {
        label: label('See this order in order history'),
        action: () => appHistory.push(pagePaths.OrdersList),
      },
      {
        label: label('Continue shopping'),
        action: () => appHistory.push(pagePaths.Module),
      },
    ]}
  />
)

/** An order has gone through. */
export const ShopSuccessPage = withLang(['Success'])(View)
