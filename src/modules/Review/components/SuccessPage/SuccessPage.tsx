/*
 * Shows the thank-you page after a review, with a button to the home page and, if the query names
 * a known origin, a second one back there. The query's redirectedFrom picks the text of that
 * second button, while referer gives its target.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { isAppPath } from '@/helpers/links/isAppPath'
import { REDIRECTED_PAGES } from '@/helpers/modules/paths/REDIRECTED_PAGES'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { getOwn } from '@/helpers/records/getOwn'
import { withLang } from '../../context/withLang'

/**
 * An origin without an entry here gets no button of its own. The const assertion keeps the texts
 * as literal types, from which ReturnKey is built.
 */
const returnKeys = {
  [REDIRECTED_PAGES.FEEDBACK]: 'Ref: Go to Feedback',
  [REDIRECTED_PAGES.FACILITIES]: 'Ref: Go to Facilities',
  [REDIRECTED_PAGES.FACILITY_DETAILS]: 'Ref: Go to Facility Details',
  [REDIRECTED_PAGES.PRODUCT_DETAILS]: 'Ref: Go to Product Details',
} as const
type ReturnKey = (typeof returnKeys)[REDIRECTED_PAGES]

const View = ({ label }: LangProps<'Review', 'SuccessPage'>) => {
  const { referer, redirectedFrom = '' } = useQueryParams()
  // Looks at own keys alone, so that a query value such as 'constructor' does not find an
  // inherited property.
  const returnKey = getOwn<ReturnKey>(returnKeys, redirectedFrom)
  // A referer that is not a path of the app is replaced by the home path, so the button works
  // without one too.
  const goBack = () => appHistory.returnTo(isAppPath(referer) ? referer : homePath)
  return (
    <NoticePage
      img={<SuccessIllustration />}
      title={label('thank you', capitalize)}
      content={label('Ref: Body')}
      actions={[
        { label: label('Ref: Go to home'), action: () => appHistory.push(homePath) },
        ...(returnKey ? [{ label: label(returnKey), action: goBack }] : []),
      ]}
    />
  )
}

/** Thanks for a review, and leads back to where it was begun. */
export const SuccessPage = withLang(['SuccessPage'])(View)
