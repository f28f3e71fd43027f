/*
 * Tells users that there are no legal documents for them, and leaves logging out as the only
 * action. The navigation bar is hidden, so the page offers no other way into the app.
 */
import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface NoLegalDocsProps {
  /**
   * Keeps the button in its loading state while the logout is under way.
   */
  isLeaving: boolean
  leave: () => void
}

const View = ({
  isLeaving,
  leave,
  label,
}: NoLegalDocsProps & LangProps<'Core', 'LegalDocsPage'>) => (
  <NoticePage
    img={<EmptyIllustration />}
    title={label('Ref: No legal docs available - notice title')}
    content={label('Ref: No legal docs available - notice body')}
    actions={[{ label: label('logout', capitalize), loading: isLeaving, action: leave }]}
    withNavBar={false}
  />
)

/** Without these documents the app is not open to the user's part of the world. */
export const NoLegalDocs = withLang(['LegalDocsPage'])(View)
