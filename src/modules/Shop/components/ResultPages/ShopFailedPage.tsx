/*
 * Tells that an order was not confirmed, with the text that belongs to the reason given, and
 * offers the way back to the cart.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { shopNoticeTexts } from '../../helpers/shopNoticeTexts'

/**
 * The type allows only keys of shopNoticeTexts, so a new reason needs its text there first. The
 * text found is itself a key for label, not yet the words to be shown.
 */
interface ShopFailedPageProps extends LangProps<'Shop', 'Failed'> {
  /** Why. */
  news: keyof typeof shopNoticeTexts
}

const View = ({ news, label }: ShopFailedPageProps) => (
  <NoticePage
    img={<FailureIllustration />}
    title={label('sorry', capitalize)}
    content={label(shopNoticeTexts[news])}
    actions={[
      { label: label('to cart', capitalize), action: () => appHistory.returnTo(pagePaths.Cart) },
    ]}
  />
)

/** An order was not confirmed. The cart still has it. */
export const ShopFailedPage = withLang(['Failed'])(View)
