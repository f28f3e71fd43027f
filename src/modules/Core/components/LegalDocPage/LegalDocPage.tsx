/*
 * Wraps the common document page for reading a single document. `shouldAcknowledge` switches two
 * things together: the links are hidden and a button to agree appears. Without it, the page has
 * its links and no action.
 */
import { Button } from '@/components/atoms/Button/Button'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { LegalDocumentPage, type LegalPageProps } from '../LegalDocument/LegalDocumentPage'

interface LegalDocPageProps extends LegalPageProps {
  shouldAcknowledge: boolean
  /**
   * Called on the button's click; its loading state comes from `consent` in the page's props.
   */
  onAcknowledge: () => void
}

const View = ({
  shouldAcknowledge,
  onAcknowledge,
  label,
  ...page
}: LegalDocPageProps & LangProps<'Core', 'LegalDocPage'>) => (
  <LegalDocumentPage
    {...page}
    label={label}
    hideLinks={shouldAcknowledge}
    actions={
      shouldAcknowledge && (
        <Button loading={page.consent.isSending} onClick={onAcknowledge}>
          {label('Acknowledge')}
        </Button>
      )
    }
  />
)

/** Any one legal document, to be read, or to be agreed to after it has changed. */
export const LegalDocPage = withLang(['LegalDocPage'])(View)
