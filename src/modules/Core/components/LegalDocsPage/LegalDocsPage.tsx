import { Button } from '@/components/atoms/Button/Button'
import type { LangProps } from '@/helpers/languages/types'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import { withLang } from '../../context/withLang'
import { LegalDocumentPage } from '../LegalDocument/LegalDocumentPage'
import type { useConsent } from '../LegalDocument/useConsent'
import type { useLegalDocument } from '../LegalDocument/useLegalDocument'
import { TermsConsent } from './TermsConsent'

interface LegalDocsPageProps {
  type: LegalDocType
  document: ReturnType<typeof useLegalDocument>
  /** The user has agreed to an earlier version. */
  hasChanged: boolean
  consent: ReturnType<typeof useConsent>
}

const View = ({
  type,
  document,
  hasChanged,
  consent: { agree, isSending, hasFailed },
  label,
}: LegalDocsPageProps & LangProps<'Core', 'LegalDocsPage'>) => (
  <LegalDocumentPage
    {...document}
    type={type}
    hasChanged={hasChanged}
    hasBackLink={false}
    hideAccountLink
    hasActionFailed={hasFailed}
    actions={
      type === 'terms_of_use' ? (
        <TermsConsent isSending={isSending} onAgree={agree} label={label} />
      ) : (
        <Button loading={isSending} onClick={agree}>
          {label('Continue', { textTransform: 'capitalize' })}
        </Button>
      )
    }
    label={label}
  />
)

export const LegalDocsPage = withLang(['LegalDocsPage'])(View)
