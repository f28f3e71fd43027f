/*
 * Shows the page for an order that did not go through: a title, a text that fits the news, and
 * three ways on. The news is a key into cartNoticeTexts, and label puts the text found there into
 * the user's language. Nothing is loaded or stored here; a button does no more than push a path
 * onto appHistory.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths as facilityPaths } from '@/modules/Facilities/config'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { cartNoticeNamespaces, cartNoticeTexts } from '../../helpers/cartNoticeTexts'
import type { CartNotice } from '../../types/CartNotice'

interface FailOrderProps {
  /** That of the cart, which is still there. */
  facilityId: string
  /** Why nothing was ordered. */
  news: CartNotice
}

const View = ({
  facilityId,
  news,
  label,
}: FailOrderProps & LangProps<'Order', (typeof cartNoticeNamespaces)[number]>) => (
  <NoticePage
    withNavBar={false}
    hasBackLink
    img={<FailureIllustration />}
    title={label('Something went wrong')}
    content={label(cartNoticeTexts[news])}
    actions={[
      { label: label('Ref: Back to cart'), action: () => appHistory.push(pagePaths.Cart) },
      {
        label: label('Facility contact', capitalize),
        // Both modules name their paths pagePaths, so those of Facilities are renamed on import.
        // fillPath puts facilityId in as the id of the path.
        action: () => appHistory.push(fillPath(facilityPaths.FacilityDetails, { id: facilityId })),
      },
      {
        label: label('Go to home', capitalize),
        look: ButtonLook.TERTIARY,
        action: () => appHistory.push(homePath),
      },
    ]}
  />
)

/** Says that nothing was ordered. The way back leads to the cart. */
export const FailOrder = withLang(cartNoticeNamespaces)(View)
