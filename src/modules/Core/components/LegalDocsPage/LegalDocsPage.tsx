/*
 * Shows a legal document with the means to agree to it and no way back. Terms of use get their own
 * consent control, other types a plain button to continue; both lead to the same `agree` and show
 * the same sending state.
 */
import { Button } from '@/components/atoms/Button/Button'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { LegalDocumentPage, type LegalPageProps } from '../LegalDocument/LegalDocumentPage'
import { TermsConsent } from './TermsConsent'

const View = ({ label, ...page }: LegalPageProps & LangProps<'Core', 'LegalDocsPage'>) => {
  const { agree, isSending } = page.consent
  return (
    <LegalDocumentPage
      {...page}
      label={label}
      hasBackLink={false}
      actions={
        page.type === 'terms_of_use' ? (
          <TermsConsent isSending={isSending} onAgree={agree} label={label} />
        ) : (
          <Button loading={isSending} onClick={agree}>
            {label('Continue', capitalize)}
          </Button>
        )
      }
    />
  )
}

/** What a new user has to agree to before the first page. */
export const LegalDocsPage = withLang(['LegalDocsPage'])(View)
